import { FontFamily, FontSize } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { EditLinkPanel } from '../editorStyles';

/** Read-only lines that match the editable ones. */
export const fieldStyles = ThemedStyleSheet.create({
  title: {
    marginVertical: Spacing.SM,
    fontFamily: FontFamily.SemiBold,
    fontSize: FontSize.Large,
    color: EditLinkPanel.titleFieldTextColor,
  },
  detail: { fontFamily: FontFamily.Regular, fontSize: FontSize.Regular, color: EditLinkPanel.urlFieldTextColor },
});
