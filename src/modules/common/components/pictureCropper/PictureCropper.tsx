import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CropRequest } from '@/core/handles/pictureCropper';
import { useTranslation } from '@/i18n/useTranslation';
import { Colors } from '@/theme/Colors';
import { Spacing } from '@/theme/Sizes';
import { Button } from '../Button';
import { CropFrame } from './CropFrame';
import { firstFrame, fitInto, type Edges, type Size } from './frameRules';

/** The picture on a dark ground, with a frame around what will be kept. */
export function PictureCropper({ path, width, height, aspectRatio, onFinish }: CropRequest) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const [room, setRoom] = useState<Size>();
  const [chosen, setChosen] = useState<Edges>();
  const picture = room && fitInto({ width, height }, room);
  const frame = picture && (chosen ?? firstFrame(picture, aspectRatio));

  const keepFrame = () => {
    if (!picture || !frame) return;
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
        style={styles.room}
        onLayout={({ nativeEvent: { layout } }) => {
          setRoom({ width: layout.width, height: layout.height });
          setChosen(undefined); // a turned phone shows the picture in another size
        }}
      >
        {picture && frame && (
          <View style={[styles.picture, picture]}>
            <Image source={{ uri: path }} style={StyleSheet.absoluteFill} />
            <CropFrame frame={frame} picture={picture} onChange={setChosen} />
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
        <Button title={t('Global:done')} onPress={keepFrame} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: Spacing.LG, paddingHorizontal: Spacing.LG, backgroundColor: Colors.Black },
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { overflow: 'hidden' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  cancel: { color: Colors.White },
});
