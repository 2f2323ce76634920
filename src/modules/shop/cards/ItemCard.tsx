/*
 * Provides the bordered box that storefront cards put their content in, with an optional notice
 * underneath. The content sits inside one large press target, while the notice is placed after it
 * as a sibling, so a tap on the notice or its link does not run the card's onPress. The notice
 * type chooses the colours of both the notice and the card's border.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { RichText } from '@/i18n/RichText';
import type { TextKey } from '@/i18n/TextKey';
import { Anchor, Icon, PressableHighlight } from '@/modules/common';
import { Linking } from '@/services/Linking';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export type CardNotice = {
  /**
   * Also serves as a style name: 'warning' selects the styles warning and warningBorder. A new
   * type therefore needs both entries in themedStyles.
   */
  type: 'warning' | 'error';
  text: TextKey;
  /** What the tag `<1>` of the text links to. */
  url?: string;
};

type Props = {
  /** A tap anywhere on the card. Keyboards and screen readers need a button among `children`. */
  onPress: () => void;
  /** What the creator should look at, below the content. It also colours the border. */
  notice?: CardNotice;
  children: ReactNode;
};

/** The box of an item of the storefront. */
export function ItemCard({ onPress, notice, children }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // The large press target is left out of the accessibility tree and the tab order, so that it
  // does not swallow the buttons and switches inside it.
  return (
    <View style={[styles.card, notice && styles[`${notice.type}Border`]]}>
      <PressableHighlight accessible={false} role="none" tabIndex={-1} onPress={onPress}>
        {children}
      </PressableHighlight>
      {notice && <Notice {...notice} />}
    </View>
  );
}

function Notice({ type, text, url = '' }: CardNotice) {
  const styles = useThemedStyleSheet(themedStyles);
  // The key 1 under components stands for the tag `<1>` in the translated text, so the translation
  // decides which words become the link.
  return (
    <View style={[styles.notice, styles[`${type}Border`], styles[type]]}>
      <Icon name="alert" size={18} color={ThemedColors.iconOnLightBackground} />
      <Text style={styles.noticeText}>
        <RichText
          text={text}
          components={{ 1: <Anchor onPress={() => Linking.openURL(url)} style={styles.noticeLink} /> }}
        />
      </Text>
    </View>
  );
}

/**
 * The card clips its content, so pictures and the notice's background follow the rounded corners.
 */
const themedStyles = ThemedStyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: ThemedColors.sectionDefaultBorder,
    borderRadius: BorderRadiuses.MD,
    backgroundColor: ThemedColors.container,
    overflow: 'hidden',
  },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SM,
    paddingVertical: Spacing.SM,
    paddingHorizontal: Spacing.SMD,
    borderTopWidth: 1,
  },
  noticeText: { ...ThemedFonts.P2, flex: 1, color: ThemedColors.textOnContainer },
  noticeLink: { color: ThemedColors.textOnContainer },
  warning: { backgroundColor: ThemedColors.alertWarningContainer },
  warningBorder: { borderColor: ThemedColors.alertWarningBorder },
  error: { backgroundColor: ThemedColors.alertNegativeContainer },
  errorBorder: { borderColor: ThemedColors.alertNegativeBorder },
});
