import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** Colours of the texts that stand beside the editor's header fields, or in their place. */
export const EditLinkPanel = {
  urlFieldTextColor: ThemedColors.textSecondary,
  titleFieldTextColor: ThemedColors.textPrimary,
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

/** One section of a configuration panel. `ConfigPanel` sets the space between sections. */
export const EditLinkSectionStyles = ThemedStyleSheet.create({
  container: { gap: Spacing.SMD },
  heading: { gap: Spacing.XS },
  title: { ...ThemedFonts.SubH2, lineHeight: ThemedFonts.P2.lineHeight },
});
