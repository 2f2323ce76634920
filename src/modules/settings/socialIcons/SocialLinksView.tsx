import { useDeferredValue, useState } from 'react';
import { Text } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { QueryScreen } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SearchField } from '../SearchField';
import { IconPlacement } from './IconPlacement';
import { SocialLinksList } from './SocialLinksList';
import { useSocialLinks } from './useSocialLinks';

/** What the page's social icons lead to, and where on the page they are. */
export default function SocialLinksView() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { load, fields, placement } = useSocialLinks();
  const [searchTerm, setSearchTerm] = useState('');
  // Keyboards put a space after a suggested word.
  const deferredTerm = useDeferredValue(searchTerm.trim());
  return (
    <QueryScreen load={load}>
      <Text style={styles.description}>{t('Settings:socialLinkScreen.description')}</Text>
      <IconPlacement placement={placement} />
      <Text role="heading" style={styles.title}>
        {t('Settings:socialLinkScreen.title')}
      </Text>
      <SearchField label={t('Settings:socialLinkScreen.inputLabel')} value={searchTerm} onChange={setSearchTerm} />
      <SocialLinksList fields={fields} searchTerm={deferredTerm} />
    </QueryScreen>
  );
}

const themedStyles = ThemedStyleSheet.create({
  description: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  title: ThemedFonts.SubH1,
});
