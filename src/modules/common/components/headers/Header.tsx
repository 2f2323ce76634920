import type { ReactElement } from 'react';
import { Text, View } from 'react-native';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { StatusBar } from '@/theme/StatusBar';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShareButton } from './ShareButton';

type GlobalText = TextKey extends infer Key ? (Key extends `Global:${infer Name}` ? Name : never) : never;

type Props = {
  /** The title's translation key in the `Global` namespace. */
  screen: GlobalText;
  extraHeaderButton?: ReactElement;
  showShareButton?: boolean;
};

/** The `headerTitle` of a home tab: the title on the left, the tab's buttons on the right. */
export function Header({ screen, extraHeaderButton, showShareButton = true }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <>
      <StatusBar barStyle="dark-content" />
      <View style={styles.row}>
        <Text role="heading" numberOfLines={1} maxFontSizeMultiplier={maxFixedFontScale} style={styles.title}>
          {t(`Global:${screen}`)}
        </Text>
        <View style={styles.buttons}>
          {extraHeaderButton}
          {showShareButton && (
            <View style={styles.shareButton}>
              <ShareButton />
            </View>
          )}
        </View>
      </View>
    </>
  );
}

const themedStyles = ThemedStyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', width: '100%' },
  // The line height equals the font size, so descenders need the padding.
  title: { ...ThemedFonts.H1, flexShrink: 1, paddingVertical: Spacing.XS },
  buttons: { flexDirection: 'row', alignItems: 'center' },
  shareButton: { marginLeft: Spacing.SM },
});
