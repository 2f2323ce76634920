import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { registerActionSheetPresenter, type ActionSheetRequest } from '@/core/handles/actionSheet';
import { Colors } from '@/theme/Colors';
import { ActionSheetPanel } from './ActionSheetPanel';

/** Shows action sheets where there is no navigator: in the catalogue and in tests. */
export function ActionSheetStage() {
  const [request, setRequest] = useState<ActionSheetRequest>();
  // A layout effect, so that screens can present a sheet from their first effects.
  useLayoutEffect(() => registerActionSheetPresenter(setRequest), []);
  if (!request) return null;
  return (
    <View style={styles.layer}>
      <ActionSheetPanel {...request} onLeave={() => setRequest(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: Colors.BlackTransparent50 },
});
