/*
 * Lays out the coach's screen: the messages above, the input below, both in a frame that deals
 * with the keyboard. The conversation itself lives in a store, so closing this screen doesn't end
 * it.
 */
import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { KeyboardFrame, ModalScreen, useCloseScreen } from '@/modules/common';
import { useDismissKey } from '@/platform/dismissKey';
import { MessageInput } from './MessageInput';
import { MessageList } from './MessageList';

export default function CreatorCoachView() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // Passes on whether the screen has focus, so that the key is tied to this screen only while it
  // is in front.
  useDismissKey(useCloseScreen(), useIsFocused());
  return (
    <ModalScreen title="CreatorCoachScreen:title" closeButtonType="close">
      <KeyboardFrame>
        <MessageList />
        <View style={{ paddingBottom: bottom }}>
          <MessageInput label={t('CreatorCoachScreen:chat.inputLabel')} />
        </View>
      </KeyboardFrame>
    </ModalScreen>
  );
}
