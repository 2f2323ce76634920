import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { ModalScreen, useCloseScreen } from '@/modules/common';
import { useDismissKey } from '@/platform/dismissKey';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { MessageInput } from './MessageInput';
import { MessageList } from './MessageList';

export default function CreatorCoachView() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  useDismissKey(useCloseScreen(), useIsFocused());
  return (
    <ModalScreen title="CreatorCoachScreen:title" closeButtonType="close">
      <KeyboardAvoidingView behavior="padding" automaticOffset keyboardVerticalOffset={-bottom} style={styles.body}>
        <MessageList />
        <View style={{ paddingBottom: bottom }}>
          <MessageInput label={t('CreatorCoachScreen:chat.inputLabel')} />
        </View>
      </KeyboardAvoidingView>
    </ModalScreen>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 } });
