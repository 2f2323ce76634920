/*
 * Shows a small green success alert with a check mark and a translated text; it takes no props, so
 * nothing in it depends on the product.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses } from '@/theme/Sizes';

export function AddedNotice() {
  const { t } = useTranslation();
  return (
    <Alert
      type="success"
      size="small"
      icon={<Icon name="check" size={16} color={ThemedColors.success} />}
      message={t('Global:alreadyAdded')}
      containerStyle={{ borderRadius: BorderRadiuses.SM }}
    />
  );
}
