/*
 * Opens the sub-stage for adding an icon; both the list of icons and its empty state end with this
 * button.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { Button, Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { openSubStage } from '../AppearanceEditorStore';

export function AddSocialIconButton() {
  const { t } = useTranslation();
  return (
    <Button
      fullWidth
      Icon={AddIcon}
      title={t('Profile:profileStage.socialIcons.addSocialIcon')}
      onPress={() => openSubStage({ name: 'AddSocialIcons' })}
    />
  );
}

/**
 * Defined outside the button, so it remains the same component between renders.
 */
const AddIcon = () => <Icon name="add" size={16} color={ThemedColors.iconLinkEditorSelected} />;
