import { Text } from 'react-native';
import type { LinkMember } from '@/modules/links/shared/Link';
import { FontFamily, FontSize } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { EditLinkPanel } from '../editorStyles';

/** Read-only: the title of a product link can only be edited in the shop. */
export function CommerceProductTitle({ link }: { link: Pick<LinkMember, 'title'> }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Text style={styles.title} numberOfLines={1} accessibilityRole="header">
      {link.title}
    </Text>
  );
}

const themedStyles = ThemedStyleSheet.create({
  title: {
    marginVertical: Spacing.SM,
    fontFamily: FontFamily.SemiBold,
    fontSize: FontSize.Large,
    color: EditLinkPanel.headlineFieldTextColor,
  },
});
