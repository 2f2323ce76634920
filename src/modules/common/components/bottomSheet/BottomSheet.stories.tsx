/*
 * Shows `BottomSheet` in the component catalogue: as high as its content, with thirty rows to
 * scroll, with text fields above a footer, and with snap points but no backdrop. Each story
 * renders through `Stage`, which owns the ref to the sheet, opens it on mount and has a button to
 * open it again.
 */
import { useEffect, useRef, useState, type ReactNode, type RefObject } from 'react';
import { View } from 'react-native';
import { Dialog } from '@/core/handles/dialog';
import { Toast } from '@/core/handles/toast';
import { Alert } from '../Alert';
import { Button } from '../Button';
import { FloatingInput } from '../fields/FloatingInput';
import { Input } from '../fields/Input';
import { MultilineInput } from '../fields/MultilineInput';
import { MenuListItem } from '../MenuListItem';
import { BottomSheet } from './BottomSheet';
import type { BottomSheetHandle } from './BottomSheetModalWrapper';
import { SheetHeader } from './SheetHeader';

const padded = { padding: 16, gap: 16 };

/**
 * Takes a render function because the story creates the sheet, while the button and the effect
 * here need its ref. React sets refs before it runs effects, so `present` finds the sheet on the
 * first render. The empty dependency list keeps later renders from reopening a sheet that was
 * dismissed.
 */
function Stage({ children }: { children: (sheet: RefObject<BottomSheetHandle | null>) => ReactNode }) {
  const sheet = useRef<BottomSheetHandle>(null);
  useEffect(() => sheet.current?.present(), []);
  return (
    <View style={padded}>
      <Button title="Open" onPress={() => sheet.current?.present()} />
      {children(sheet)}
    </View>
  );
}

/**
 * Shared by two stories. Keys count from 0 and labels from 1, so the last row has key 29 and reads
 * "Row 30".
 */
const rows = Array.from({ length: 30 }, (_, index) => <MenuListItem key={index} label={`Row ${index + 1}`} />);

function FormSheet() {
  const [title, setTitle] = useState('Mara Lindqvist');
  const [bio, setBio] = useState('');
  const [price, setPrice] = useState('');
  // Reports a failure on each press and leaves the sheet open, so the toast can be seen together
  // with the sheet.
  const save = () => Toast.show({ type: 'error', title: "We couldn't save your changes" });
  return (
    <Stage>
      {(sheet) => (
        <BottomSheet
          ref={sheet}
          footer={
            <View style={padded}>
              <Button fullWidth title="Save" onPress={save} />
            </View>
          }
        >
          <SheetHeader hasDivider title="Profile" onClose={() => sheet.current?.dismiss()} />
          <View style={padded}>
            <FloatingInput label="Title" value={title} onChange={setTitle} />
            <MultilineInput label="Bio" value={bio} onChange={setBio} />
            <Input name="price" label="Price" prefix="$" value={price} onChange={setPrice} />
          </View>
        </BottomSheet>
      )}
    </Stage>
  );
}

/**
 * From lowest to highest, because "Lower" and "Raise" step through the indexes. A number is a
 * height, a percentage a share of the container.
 */
const snapPoints = [104, '50%', '85%', '100%'] as const;

function EditorSheet() {
  // Starts at `50%`. Both the buttons and the sheet's own reports set it, so after a drag the
  // buttons step on from where the sheet came to rest.
  const [index, setIndex] = useState(1);
  // Clamped to 0 and 3, the first and last index of `snapPoints`; the 3 has to change with the
  // length of that list.
  const footer = (
    <View style={{ ...padded, flexDirection: 'row', justifyContent: 'center' }}>
      <Button type="outline" title="Lower" onPress={() => setIndex(Math.max(0, index - 1))} />
      <Button type="outline" title="Raise" onPress={() => setIndex(Math.min(3, index + 1))} />
    </View>
  );
  return (
    <Stage>
      {(sheet) => (
        <BottomSheet
          ref={sheet}
          isModal={false}
          dragsByHandleOnly
          {...{ snapPoints, index, footer }}
          onIndexChange={setIndex}
        >
          {rows}
        </BottomSheet>
      )}
    </Stage>
  );
}

/**
 * Called from a button inside the open sheet, to show the two layers together.
 */
const ask = () => Dialog.show({ title: 'Above the sheet', buttons: [{ text: 'OK', style: 'cancel' }] });

export default { component: BottomSheet, parameters: { layout: 'fullscreen' } };

export const Open = {
  render: () => (
    <Stage>
      {(sheet) => (
        <BottomSheet ref={sheet}>
          <View style={padded}>
            <Alert
              type="info"
              title="As high as its content"
              message="Drag it down, press beside it, or press Escape."
            />
            <Button fullWidth type="outline" title="Ask" onPress={ask} />
            <Button fullWidth title="Done" onPress={() => sheet.current?.dismiss()} />
          </View>
        </BottomSheet>
      )}
    </Stage>
  ),
};

export const Scrolling = { render: () => <Stage>{(sheet) => <BottomSheet ref={sheet}>{rows}</BottomSheet>}</Stage> };

/**
 * A component rather than an inline render function, because the fields keep their state in hooks.
 */
export const Fields = { render: () => <FormSheet /> };

export const SnapPointsWithoutBackdrop = { render: () => <EditorSheet /> };
