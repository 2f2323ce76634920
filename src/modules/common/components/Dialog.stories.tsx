import { useEffect } from 'react';
import { View } from 'react-native';
import { Dialog, type DialogRequest } from '@/core/handles/dialog';
import { Button } from './Button';
import { DialogCard } from './DialogProvider';

function DialogDemo({ request }: { request: DialogRequest }) {
  useEffect(() => Dialog.show(request), [request]);
  return (
    <View style={{ padding: 16 }}>
      <Button title="Open" onPress={() => Dialog.show(request)} />
    </View>
  );
}

export default { component: DialogCard, parameters: { layout: 'fullscreen' } };

const short: DialogRequest = {
  title: 'Discard post?',
  message: 'Your products and pictures stay where they are.',
  buttons: [
    { text: 'Keep', style: 'cancel' },
    { text: 'Discard', style: 'destructive' },
  ],
};

const long: DialogRequest = {
  title: 'Zugriff auf die Kamera erlauben',
  message: 'In den Einstellungen deines Telefons kannst du den Zugriff jederzeit ändern.',
  buttons: [{ text: 'Nicht jetzt', style: 'cancel' }, { text: 'Einstellungen öffnen' }],
};

export const Short = { render: () => <DialogDemo request={short} /> };
export const LongTexts = { render: () => <DialogDemo request={long} /> };
