import { useNavigation } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, LogOutButton, MessagePage } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

/** Takes the place of the tabs when the selected account is gone, such as after its deletion on the web. */
export default function NoAccountSelectedView() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  return (
    <MessagePage
      picture="noResults"
      title={t('Settings:AccountSwitcher.noneSelected.title')}
      caption={t('Settings:AccountSwitcher.noneSelected.caption')}
    >
      <Button
        fullWidth
        title={t('Settings:AccountSwitcher.modalTitle')}
        onPress={() => navigate(RootRoutes.SwitchAccount)}
      />
      <LogOutButton />
    </MessagePage>
  );
}
