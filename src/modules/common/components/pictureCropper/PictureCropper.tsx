/*
 * Shows a picture scaled to the free space, with a crop frame on top and buttons to cancel or
 * confirm. The layout callback measures the space first; the picture's size and the initial frame
 * are derived from it on each render, and a dragged frame replaces the initial one. Confirming
 * converts the frame from points to fractions, while cancelling reports undefined.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CropRequest } from '@/core/handles/pictureCropper';
import { useTranslation } from '@/i18n/useTranslation';
import { Colors } from '@/theme/Colors';
import { Spacing } from '@/theme/Sizes';
import { Button } from '../Button';
import { CropFrame } from './CropFrame';
import { initialFrame, fitInto, type Edges, type Size } from './cropGeometry';

/** A full-screen cropper. `onFinish` gets the crop as fractions of the picture's size. */
export function PictureCropper({ path, width, height, aspectRatio, onFinish }: CropRequest) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  // Undefined until the first layout, so for that moment there is neither a picture nor a frame to
  // draw.
  const [container, setContainer] = useState<Size>();
  const [draggedFrame, setDraggedFrame] = useState<Edges>();
  const picture = container && fitInto({ width, height }, container);
  // The aspect ratio shapes only the initial frame; dragging an edge can change the proportions
  // freely.
  const frame = picture && (draggedFrame ?? initialFrame(picture, aspectRatio));

  const confirmCrop = () => {
    if (!picture || !frame) return;
    // Dividing by the displayed size makes the result independent of the screen. A 600 by 900
    // picture in a 300 by 600 container is shown at 300 by 450; its square frame starts at top 75,
    // which gives y 1/6, width 1 and height 2/3.
    onFinish({
      x: frame.left / picture.width,
      y: frame.top / picture.height,
      width: (frame.right - frame.left) / picture.width,
      height: (frame.bottom - frame.top) / picture.height,
    });
  };
  return (
    <View
      role="dialog"
      testID="picture-cropper"
      accessibilityViewIsModal
      style={[styles.screen, { paddingTop: insets.top + Spacing.LG, paddingBottom: insets.bottom + Spacing.MD }]}
    >
      <View
        style={styles.container}
        onLayout={({ nativeEvent: { layout } }) => {
          setContainer({ width: layout.width, height: layout.height });
          setDraggedFrame(undefined); // the frame is in points, so a new layout (rotation) invalidates it
        }}
      >
        {picture && frame && (
          <View style={[styles.picture, picture]}>
            <Image source={{ uri: path }} style={StyleSheet.absoluteFill} />
            <CropFrame frame={frame} picture={picture} onChange={setDraggedFrame} />
          </View>
        )}
      </View>
      <View style={styles.buttons}>
        <Button
          type="transparent"
          title={t('Global:cancel')}
          titleStyles={styles.cancel}
          onPress={() => onFinish(undefined)}
        />
        <Button title={t('Global:done')} onPress={confirmCrop} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: Spacing.LG, paddingHorizontal: Spacing.LG, backgroundColor: Colors.Black },
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { overflow: 'hidden' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  cancel: { color: Colors.White },
});
