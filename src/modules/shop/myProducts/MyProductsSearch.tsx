/*
 * Draws the search field for the creator's products; the text lives with the caller, which has to
 * pass each change back as `searchTerm` for it to show.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { SearchInput } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';

type Props = { searchTerm: string; setSearchTerm: (term: string) => void };

export function MyProductsSearch({ searchTerm, setSearchTerm }: Props) {
  const { t } = useTranslation();
  return (
    <SearchInput
      placeholder={t('Shop:myProducts.searchYourProducts')}
      value={searchTerm}
      onChange={setSearchTerm}
      containerStyle={styles.field}
    />
  );
}

const styles = StyleSheet.create({ field: { marginHorizontal: Spacing.MD, marginVertical: Spacing.SM } });
