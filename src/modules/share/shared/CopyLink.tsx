/*
 * Shows a URL in a bordered row with two separate press targets: the left part opens it and the
 * right button copies it, unless the caller supplies another action. Only the visible text is
 * shortened by withoutHttps; opening and copying both use the full URI.
 */
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { withoutHttps } from '@/core/urls';
import { useTranslation } from '@/i18n/useTranslation';
import { CorvaMark, PressableHighlight } from '@/modules/common';
import { Linking } from '@/services/Linking';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { copyUrl } from './copyUrl';

type Props = {
  uri: string;
  /** Replaces "Copy". */
  buttonTitle?: string;
  /** Replaces copying. */
  onButtonPress?: () => void;
  /**
   * Applied after the box's own style, so it can override the width or the border.
   */
  containerStyles?: StyleProp<ViewStyle>;
  /**
   * Completes the test id of the link: 'profile' gives 'copy-link-url-profile'. Without it the
   * link gets no such id.
   */
  testIdSuffix?: string;
};

/** A URL that opens when pressed, with a button that copies it. */
export function CopyLink({ uri, buttonTitle, onButtonPress, containerStyles, testIdSuffix }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The button's title and action are replaced independently, so a caller that passes only an
  // action keeps the "Copy" text.
  return (
    <View style={[styles.box, containerStyles]}>
      <PressableHighlight
        role="link"
        testID={testIdSuffix && `copy-link-url-${testIdSuffix}`}
        onPress={() => Linking.openURL(uri)}
        style={styles.link}
      >
        <CorvaMark width={20} dotColor={ThemedColors.primary} />
        <Text numberOfLines={1} style={styles.url}>
          {withoutHttps(uri)}
        </Text>
      </PressableHighlight>
      <PressableHighlight onPress={onButtonPress ?? (() => void copyUrl(uri))} style={styles.button}>
        <Text style={styles.buttonTitle}>{buttonTitle ?? t('ShareScreens:copy')}</Text>
      </PressableHighlight>
    </View>
  );
}

/**
 * The link takes the width that the button leaves, which makes a long URL truncate on its single
 * line instead of pushing the button out.
 */
const themedStyles = ThemedStyleSheet.create({
  box: {
    flexDirection: 'row',
    width: '100%',
    minHeight: 56,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: ThemedColors.sectionDefaultBorder,
    borderRadius: BorderRadiuses.MD,
  },
  link: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.SMD, paddingLeft: Spacing.MD },
  url: { ...ThemedFonts.P2, flex: 1, textDecorationLine: 'underline' },
  button: { justifyContent: 'center', paddingHorizontal: Spacing.MD },
  buttonTitle: { ...ThemedFonts.SubH2, color: ThemedColors.textHyperlink },
});
