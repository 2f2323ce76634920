import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { registerActionSheetPresenter, type ActionSheetRequest } from '../../../../core/handles/actionSheet';
import { Colors } from '../../../../theme/Colors';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../../theme/ThemedStyleSheet';
import { ActionSheetScreen } from './ActionSheetScreen';

/** Shows action sheets where there is no navigator: in the catalogue and in tests. */
export function ActionSheetStage() {
  const styles = useThemedStyleSheet(themedStyles);
  const [params, setParams] = useState<ActionSheetRequest>();
  // Before the effects of the screens, which may want to show something at once.
  useLayoutEffect(() => registerActionSheetPresenter(setParams), []);
  if (!params) return null;
  return (
    <View style={styles.layer}>
      <ActionSheetScreen route={{ params }} navigation={{ goBack: () => setParams(undefined) }} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 1,
    backgroundColor: Colors.BlackTransparent50,
  },
});
