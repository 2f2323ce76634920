import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { Alert } from '../Alert';
import { Button } from '../Button';
import { BottomSheet } from './BottomSheet';

function OpenSheet() {
  const sheet = useRef<BottomSheetModal>(null);
  useEffect(() => sheet.current?.present(), []);
  return (
    <View style={{ padding: 16 }}>
      <Button title="Open" onPress={() => sheet.current?.present()} />
      <BottomSheet ref={sheet}>
        <View style={{ padding: 16, gap: 16 }}>
          <Alert type="info" title="As high as its content" message="Drag it down, press beside it, or press Escape." />
          <Button title="Close" onPress={() => sheet.current?.dismiss()} />
        </View>
      </BottomSheet>
    </View>
  );
}

export default { component: BottomSheet, parameters: { layout: 'fullscreen' } };

export const Open = { render: () => <OpenSheet /> };
