/*
 * Shows an outlined button that sets the coach's use case to analytics and then opens its screen.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Colors } from '@/theme/Colors';
import { AiChatStore } from './AiChatStore';
import { Sparkle } from './Sparkle';

/** Opens the creator coach. It is part of the start bundle, so it imports none of the conversation. */
export function AiAskButton() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();

  // The use case is set before navigating, so it is in place when the first question is sent,
  // which reads it from the store.
  function openCoach() {
    AiChatStore.setState({ useCase: 'analytics' });
    navigate(RootRoutes.CreatorCoach);
  }

  return (
    <Button
      type="outline"
      title={t('Analytics:askChat.buttonTitle')}
      Icon={Icon}
      containerStyles={styles.button}
      onPress={openCoach}
    />
  );
}

/**
 * Defined outside the component, so it stays the same component type and isn't mounted anew at
 * every render.
 */
const Icon = () => <Sparkle size={16} color={Colors.Orchid} />;

const styles = StyleSheet.create({ button: { height: 40, paddingVertical: 0 } });
