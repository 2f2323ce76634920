/*
 * Stories for the toast card, driven through the global `Toast` handle instead of by rendering
 * `ToastView` directly. The story itself draws only two buttons, so a toast appears only where a
 * toast provider is mounted around it.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { Toast, type ToastOptions } from '@/core/handles/toast';
import { Button } from './Button';
import { ToastView } from './ToastView';

const toast: ToastOptions = {
  type: 'success',
  title: 'Link added',
  message: 'Visitors see it at the top.',
  timeToDismiss: 4000,
};

function ShowToast() {
  // The empty list shows the toast once on mount, so the story has one on screen before a button
  // is pressed.
  useEffect(() => Toast.show(toast), []);
  return (
    <View style={{ padding: 16, paddingTop: 160, gap: 16 }}>
      <Button title="Success" onPress={() => Toast.show(toast)} />
      <Button title="Error" onPress={() => Toast.show({ type: 'error', title: "We couldn't save your changes" })} />
    </View>
  );
}

export default { component: ToastView, parameters: { layout: 'fullscreen' } };

export const Shown = { render: () => <ShowToast /> };
