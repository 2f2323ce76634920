import { StyleSheet } from 'react-native';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { Spacing } from '@/theme/Sizes';
import { HelpLink } from './HelpLink';

/** The help button of a header. Takes the key of the text that holds the article's address. */
export function HeaderHelpLink({ href }: { href: TextKey }) {
  const { t } = useTranslation();
  return <HelpLink href={t(href)} size={24} containerStyles={styles.link} testID="HeaderHelpLink" />;
}

// The mark itself lines up with the header's edge, not the room around it.
const styles = StyleSheet.create({ link: { marginRight: -Spacing.SM } });
