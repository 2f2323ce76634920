/*
 * Shows dialogs in two ways: requested through the `Dialog` handle, with short and with long
 * texts, and rendered directly as a `ModalDialog` with a form inside. Each opens by itself when
 * its story loads and has a button to open it again.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Dialog, type DialogRequest } from '@/core/handles/dialog';
import { Button } from './Button';
import { FloatingInput } from './fields/FloatingInput';
import { ModalDialog } from './ModalDialog';

function DialogDemo({ request }: { request: DialogRequest }) {
  // Depends on the identity of `request`. The stories pass module constants, since an object
  // created in `render` would show the dialog again after each new render.
  useEffect(() => Dialog.show(request), [request]);
  return (
    <View style={{ padding: 16 }}>
      <Button title="Open" onPress={() => Dialog.show(request)} />
    </View>
  );
}

export default { component: ModalDialog, parameters: { layout: 'fullscreen' } };

/**
 * Labels of 4 and 7 characters, which `DialogProvider` places side by side.
 */
const short: DialogRequest = {
  title: 'Discard post?',
  message: 'Your products and pictures stay where they are.',
  buttons: [
    { text: 'Keep', style: 'cancel' },
    { text: 'Discard', style: 'destructive' },
  ],
};

/**
 * The second label has 20 characters, over the limit of 12 for a shared row, so the buttons are
 * stacked.
 */
const long: DialogRequest = {
  title: 'Zugriff auf die Kamera erlauben',
  message: 'In den Einstellungen deines Telefons kannst du den Zugriff jederzeit ändern.',
  buttons: [{ text: 'Nicht jetzt', style: 'cancel' }, { text: 'Einstellungen öffnen' }],
};

export const Short = { render: () => <DialogDemo request={short} /> };
export const LongTexts = { render: () => <DialogDemo request={long} /> };

/**
 * Owns its open state, as a `ModalDialog` used directly is shown for as long as it is rendered.
 * Going back and saving both just close it, and the name stays for the next opening.
 */
function Rename() {
  const [isOpen, setIsOpen] = useState(true);
  const [name, setName] = useState('');
  const close = () => setIsOpen(false);
  return (
    <View style={{ padding: 16 }}>
      <Button title="Open" onPress={() => setIsOpen(true)} />
      {isOpen && (
        <ModalDialog title="Rename" onBack={close}>
          <View style={{ gap: 16, marginTop: 16 }}>
            <FloatingInput autoFocus label="Name" value={name} onChange={setName} />
            <Button fullWidth title="Save" onPress={close} />
          </View>
        </ModalDialog>
      )}
    </View>
  );
}

export const WithField = { render: () => <Rename /> };
