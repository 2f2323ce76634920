import { useNavigation } from '@react-navigation/native';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

/** `onReturn` runs when the screen is back in front: the creator may have switched subscriptions on. */
export function useOpenSubscribeSettings({ onReturn }: { onReturn: () => void }) {
  const navigation = useNavigation();
  return () => {
    const unsubscribe = navigation.addListener('focus', () => {
      unsubscribe();
      onReturn();
    });
    navigation.navigate(RootRoutes.SubscribeSettings);
  };
}
