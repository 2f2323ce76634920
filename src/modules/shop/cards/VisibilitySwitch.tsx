import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Switch, useChoice, type SaveResult } from '@/modules/common';

type Props = {
  item: { id: string; title: string | null };
  isVisible: boolean;
  disabled?: boolean;
  save: (isVisible: boolean) => Promise<SaveResult<{ value: boolean }>>;
};

/** Shows an item on the creator's page, or hides it. */
export function VisibilitySwitch({ item, isVisible, disabled, save }: Props) {
  const { t } = useTranslation();
  const { value, choose } = useChoice({ recordId: item.id, saved: isVisible, save, hasOwnQueue: true });
  return (
    <Switch
      size="extra-small"
      aria-label={[t('Shop:product.visibleOnStore'), item.title].filter(Boolean).join(': ')}
      value={value}
      disabled={disabled}
      onValueChange={choose}
      style={styles.switch}
    />
  );
}

// Scales from the right, so that it lines up with the card's content.
const styles = StyleSheet.create({ switch: { transformOrigin: 'right' } });
