import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, FontSize } from '@/theme/Fonts';
import { ThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** Text colours of the editor's header fields. */
export const EditLinkPanel = {
  urlFieldTextColor: ThemedColors.textSecondary,
  urlPlaceholderColor: ThemedColors.textSecondary,
  titleFieldTextColor: ThemedColors.textPrimary,
  titlePlaceholderColor: ThemedColors.textSecondary,
  headlineFieldTextColor: ThemedColors.textPrimary,
  headlinePlaceholderTextColor: ThemedColors.textSecondary,
  headlineWordCountTextColor: ThemedColors.textSecondary,
  headlineWordCountError: ThemedColors.textError,
};

export const ConfigPanelColors = {
  MUSIC_LINK: { questionMarkFillColor: ThemedColors.iconLinkEditorDefault },
  Message: ThemedColors.textSecondary,
};

export const MusicStreamingServicesColors = {
  BackgroundColor: ThemedColors.container,
  Options: {
    BorderColor: ThemedColors.border,
    BackgroundActiveColor: ThemedColors.container,
    BackgroundInactiveColor: ThemedColors.background,
    ActiveTextColor: ThemedColors.textPrimary,
    InactiveTextColor: ThemedColors.textDisabled,
  },
  AccessMoreOptions: { ButtonColor: Colors.Lavender, IconColor: ThemedColors.iconDefault },
};

/** One section of a configuration panel. */
export const EditLinkSectionStyles = ThemedStyleSheet.create({
  container: { marginTop: 48 },
  title: { fontSize: FontSize.Small, fontFamily: FontFamily.SemiBold, color: ThemedColors.textPrimary },
  description: {
    marginTop: 8,
    fontSize: FontSize.Small,
    fontFamily: FontFamily.Regular,
    lineHeight: 21,
    color: ThemedColors.textSecondary,
  },
  field: { marginTop: 16 },
});
