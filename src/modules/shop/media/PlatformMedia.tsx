/*
 * Narrows the creator's accounts to those of the selected platform and shows that platform's
 * media. If none is left, `NotConnected` offers the sign-in or, where the creator may not connect
 * the platform, says that no account was found.
 */
import { useMemo } from 'react';
import { Text, View } from 'react-native';
import type { UgcContentInput } from '@/api/generated/types';
import { useUserFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useSocialAuthDialogStore } from '../stores/SocialAuthDialogStore';
import type { MediaPlatform } from './platforms';
import type { Selection } from './selection';
import type { SocialIntegration } from './sources/mediaSource';

type Props = {
  platform: MediaPlatform;
  socialIntegrations: readonly SocialIntegration[];
  /**
   * Belongs to the parent and covers all platforms, so it can hold items that the current one
   * doesn't show.
   */
  selection: Selection;
  onToggle: (item: UgcContentInput) => void;
};

/** The media of one platform, or a way to connect it. */
export function PlatformMedia({ platform, socialIntegrations, selection, onToggle }: Props) {
  const { t } = useTranslation();
  // Memoized so that `Media` gets the same array until the accounts or the platform change.
  const integrations = useMemo(() => socialIntegrations.filter(platform.hasMedia), [socialIntegrations, platform]);
  // The creator may well have accounts elsewhere; this is about the selected platform alone.
  if (integrations.length === 0) return <NotConnected platform={platform} />;
  // The component comes from the platform. Going to one with a different `Media` mounts it afresh,
  // and state kept inside the previous one is lost.
  return <platform.Media platformName={t(platform.label)} {...{ integrations, selection, onToggle }} />;
}

function NotConnected({ platform }: { platform: MediaPlatform }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Decided for each platform by its own flag, so the button can show on one tab and the text on
  // another.
  const canConnect = useUserFlag(platform.connectFlag);
  const connect = useSocialAuthDialogStore(({ setBottomSheetSocialAuth }) => setBottomSheetSocialAuth);
  return (
    <View style={styles.notice}>
      {canConnect ? (
        <Button
          fullWidth
          title={t('Shop:addNewContent.addUgcButtonTitle')}
          onPress={() => connect(platform.connects)}
        />
      ) : (
        <Text style={styles.text}>{t('Shop:addNewContent.integrationNotFound', { platform: t(platform.label) })}</Text>
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  notice: { padding: Spacing.MD },
  text: { ...ThemedFonts.P1, color: ThemedColors.textSecondary, textAlign: 'center' },
});
