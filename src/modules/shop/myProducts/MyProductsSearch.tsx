import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { SearchBarInput } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';

type Props = { searchTerm: string; setSearchTerm: (term: string) => void };

export function MyProductsSearch({ searchTerm, setSearchTerm }: Props) {
  const { t } = useTranslation();
  return (
    <SearchBarInput
      placeholder={t('Shop:myProducts.searchYourProducts')}
      searchQuery={searchTerm}
      onChangeText={setSearchTerm}
      containerStyle={styles.field}
    />
  );
}

const styles = StyleSheet.create({ field: { marginHorizontal: Spacing.MD, marginVertical: Spacing.SM } });
