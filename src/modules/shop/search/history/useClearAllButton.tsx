import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Dialog, Haptics, HeaderTextButton } from '@/modules/common';

/** Puts a button into the screen's header that asks before it clears the list. Without a list there is nothing to clear. */
export function useClearAllButton(isShown: boolean, clear: () => void): void {
  const { t } = useTranslation();
  const navigation = useNavigation();

  useLayoutEffect(() => {
    function ask() {
      Haptics.light();
      Dialog.show({
        title: t('Shop:shopSearchScreen.clearAllAlert.title'),
        message: t('Shop:shopSearchScreen.clearAllAlert.message'),
        buttons: [
          { text: t('Shop:shopSearchScreen.clearAllAlert.cancelButton'), style: 'cancel' },
          { text: t('Shop:shopSearchScreen.clearAllAlert.confirmButton'), style: 'destructive', onPress: clear },
        ],
      });
    }
    const button = () => <HeaderTextButton text={t('Shop:shopSearchScreen.clearAll')} onPress={ask} />;
    navigation.setOptions({ headerRight: isShown ? button : undefined });
  }, [navigation, t, isShown, clear]);
}
