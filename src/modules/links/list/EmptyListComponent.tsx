/*
 * Fills an empty page with large text in three parts, the middle one cycling through a translated
 * list, and a button below to add a link. The parent's press handler goes straight to
 * `AddNewLinkButton`, so this component holds no state of its own.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { TextCycler } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { FontSize, maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { AddNewLinkButton } from '../shared/buttons/AddNewLinkButton';

/**
 * Kept outside the component, so the cycler gets the same array on each render.
 */
const colors = [Colors.Orchid, Colors.Sky, Colors.Hydrangea, Colors.Poppy, Colors.LightPrimary, Colors.Rose];

/** Prompts the user to add their first link. */
export function EmptyListComponent({ onAddNewLinkButtonPress }: { onAddNewLinkButtonPress: () => void }) {
  const { t, list } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.area}>
      <Text maxFontSizeMultiplier={maxFixedFontScale} style={styles.text}>
        {t('LinksList:emptyLinks.topText')}
      </Text>
      <TextCycler
        items={list('LinksList:emptyLinks.platforms')}
        textColors={colors}
        textStyles={styles.text}
        maxFontSizeMultiplier={maxFixedFontScale}
      />
      <Text maxFontSizeMultiplier={maxFixedFontScale} style={styles.text}>
        {t('LinksList:emptyLinks.bottomText')}
      </Text>
      <View style={styles.button}>
        <AddNewLinkButton bottomMargin={false} onPress={onAddNewLinkButtonPress} />
      </View>
    </View>
  );
}

/**
 * The three texts share one style and one scaling limit, so they stay the same size. The size and
 * line height must follow the spread to override `H0`; the line height is 1.2 times the size, so
 * 40 would give 48.
 */
const themedStyles = ThemedStyleSheet.create({
  area: { flexGrow: 1, justifyContent: 'center' },
  text: { ...ThemedFonts.H0, fontSize: FontSize.ExtraExtraLarge, lineHeight: FontSize.ExtraExtraLarge * 1.2 },
  button: { marginTop: Spacing.LG },
});
