/*
 * Puts the social links screen together. `useSocialLinks` supplies the data and the load state
 * that `QueryScreen` works from, while the search term lives here, between the input and the list.
 */
import { useDeferredValue, useState } from 'react';
import { Text } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { QueryScreen, SearchInput } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { IconPlacement } from './IconPlacement';
import { SocialLinksList } from './SocialLinksList';
import { useSocialLinks } from './useSocialLinks';

/** What the page's social icons lead to, and where on the page they are. */
export default function SocialLinksView() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { load, fields, placement } = useSocialLinks();
  const [searchTerm, setSearchTerm] = useState('');
  // The input follows `searchTerm` at once, and the list gets this copy, which may lag behind.
  // Typing stays quick only because `SocialLinksList` is memoised: the urgent render passes it the
  // old term, so it is skipped.
  const deferredTerm = useDeferredValue(searchTerm);
  return (
    <QueryScreen load={load}>
      <Text style={styles.description}>{t('Settings:socialLinkScreen.description')}</Text>
      <IconPlacement placement={placement} />
      <Text role="heading" style={styles.title}>
        {t('Settings:socialLinkScreen.title')}
      </Text>
      <SearchInput label={t('Settings:socialLinkScreen.inputLabel')} value={searchTerm} onChange={setSearchTerm} />
      <SocialLinksList fields={fields} searchTerm={deferredTerm} />
    </QueryScreen>
  );
}

const themedStyles = ThemedStyleSheet.create({
  description: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  title: ThemedFonts.SubH1,
});
