import { Text } from 'react-native';
import type { LinkMember } from '@/modules/links/shared/Link';
import { useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { fieldStyles } from './fieldStyles';

/** Read-only: the title of a product link can only be edited in the shop. */
export function CommerceProductTitle({ link }: { link: Pick<LinkMember, 'title'> }) {
  const styles = useThemedStyleSheet(fieldStyles);
  return (
    <Text style={styles.title} numberOfLines={1} role="heading">
      {link.title}
    </Text>
  );
}
