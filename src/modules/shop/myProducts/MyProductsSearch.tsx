import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { SearchBarInput } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';

type Props = { searchTerm: string; setSearchTerm: (term: string) => void };

export function MyProductsSearch({ searchTerm, setSearchTerm }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.frame}>
      <SearchBarInput
        placeholder={t('Shop:myProducts.searchYourProducts')}
        searchQuery={searchTerm}
        onChangeText={setSearchTerm}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { paddingHorizontal: Spacing.MD, paddingVertical: Spacing.SM } });
