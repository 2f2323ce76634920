import { StyleSheet, View } from 'react-native';
import { useTranslation } from '../../../../i18n/useTranslation';
import { Spacing } from '../../../../theme/Sizes';
import type { LinkMember } from '../Link';
import { LinkEnableSwitch } from './LinkEnableSwitch';
import { RowTitle } from './RowTitle';

/** A title between links. */
export function HeaderItem({ item, onOpen }: { item: LinkMember; onOpen: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <RowTitle
        isCentred
        numberOfLines={1}
        title={item.title}
        placeholder={t('LinksList:placeholderHeader')}
        onPress={() => onOpen()}
      />
      <LinkEnableSwitch link={item} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SM } });
