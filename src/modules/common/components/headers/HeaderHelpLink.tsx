import { StyleSheet } from 'react-native';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { Spacing } from '@/theme/Sizes';
import { HelpLink } from './HelpLink';

/** A header's help button. `href` is the translation key of the article's URL. */
export function HeaderHelpLink({ href }: { href: TextKey }) {
  const { t } = useTranslation();
  return <HelpLink href={t(href)} size={24} containerStyles={styles.link} testID="HeaderHelpLink" />;
}

// Cancels the padding, so the icon lines up with the header's edge.
const styles = StyleSheet.create({ link: { marginRight: -Spacing.SM } });
