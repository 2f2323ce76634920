/*
 * Lays out a header row with an optional back button, a title of one line and an element on the
 * right. The type decides both whether the back button shows and which text style the title gets.
 */
import type { ReactElement } from 'react';
import { Text, View } from 'react-native';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, FontSize, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { BackButton } from '../BackButton';
import { usePressOrGoBack } from './usePressOrGoBack';

type Props = {
  /** "large" is for a tab's root screen; "default" has a back button. */
  type?: 'default' | 'large';
  title: TextKey;
  /**
   * Without it the empty View stays in the row, so space-between keeps a default title from moving
   * to the right edge.
   */
  rightElement?: ReactElement;
  /** Cancels the right element's touch padding, so its icon lines up with the edge. */
  offSetRightElement?: boolean;
};

export function NavigationHeader({ type = 'default', title, rightElement, offSetRightElement = false }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Called for the large type too, although only the default one uses it, because hooks must run
  // in the same order on each render.
  const goBack = usePressOrGoBack();
  return (
    <View style={styles.row}>
      {type === 'default' && <BackButton onPress={goBack} />}
      <Text role="heading" numberOfLines={1} style={styles[type]}>
        {t(title)}
      </Text>
      <View style={offSetRightElement && styles.offset}>{rightElement}</View>
    </View>
  );
}

/**
 * The keys default and large must match the values of the type prop, which picks the title's style
 * by name. Both let a long title shrink, so it is cut off before it pushes the right element out.
 */
const themedStyles = ThemedStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    backgroundColor: ThemedColors.container,
  },
  default: { ...ThemedFonts.P1, fontFamily: FontFamily.SemiBold, flexShrink: 1 },
  large: {
    ...ThemedFonts.P1,
    fontFamily: FontFamily.Bold,
    fontSize: FontSize.ExtraLarge,
    lineHeight: 40,
    flexShrink: 1,
  },
  offset: { margin: -Spacing.SM },
});
