/*
 * Fetches a product's short link on a press, copies it and confirms that for a moment. The status
 * leads from idle through loading to copied, and a timer brings it back to idle; a link that can't
 * be had or copied leads straight back to idle.
 */
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, SkeletonLoader } from '@/modules/common';
import { copyUrl } from '@/modules/share/shared/copyUrl';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useFetchShopShortLink } from '../shortLinks/useShopShortLink';

type Status = 'idle' | 'loading' | 'copied';

/**
 * In milliseconds: the check mark stays for three seconds.
 */
const copiedDuration = 3000;

/** Copies a product's short link, which is requested only now: a list of products would ask for hundreds. */
export function CopyToClipboardButton({ productId }: { productId: string }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const fetchShortLink = useFetchShopShortLink();
  const [status, setStatus] = useState<Status>('idle');

  // Leaving 'copied', by another press or by unmounting, clears the timer. Otherwise a press after
  // two seconds would have its loading state ended by the old timer one second later.
  useEffect(() => {
    if (status !== 'copied') return undefined;
    const timer = setTimeout(() => setStatus('idle'), copiedDuration);
    return () => clearTimeout(timer);
  }, [status]);

  async function copy() {
    setStatus('loading');
    const url = await fetchShortLink('product', productId);
    // An empty link means that there is none, and `copyUrl` is then not called, so the clipboard
    // keeps what it had.
    const isCopied = url !== '' && (await copyUrl(url, 'Global:share.copyAlertSuccess'));
    setStatus(isCopied ? 'copied' : 'idle');
  }

  // The placeholder replaces the button, so a second press can't start another request meanwhile.
  // It is as high as the pill, 30, which keeps the row from jumping.
  if (status === 'loading') {
    return <SkeletonLoader width={70} height={30} containerStyles={{ borderRadius: BorderRadiuses.XL }} />;
  }
  const isCopied = status === 'copied';
  return (
    <Pressable
      role="button"
      onPress={() => void copy()}
      {...hitSlopProps(7)}
      style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
    >
      <Icon name={isCopied ? 'check' : 'copy'} size={16} color={isCopied ? ThemedColors.success : undefined} />
      <Text style={styles.title}>{t(isCopied ? 'Global:share.copiedButton' : 'Global:share.copyButton')}</Text>
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    height: 30,
    paddingHorizontal: Spacing.SM,
    borderWidth: 1,
    borderColor: ThemedColors.buttonSecondaryBorder,
    borderRadius: BorderRadiuses.XL,
  },
  pressed: { backgroundColor: ThemedColors.selectionHoverFill },
  title: ThemedFonts.Micro,
});
