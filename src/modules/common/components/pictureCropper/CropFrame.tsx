import { useRef } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { Colors } from '@/theme/Colors';
import { dragFrame, gripAt, type Edges, type Grip, type Point, type Size } from './frameRules';

type Props = { frame: Edges; picture: Size; onChange: (frame: Edges) => void };

/** Edges and corners change the frame, the middle moves it. What lies outside is darkened. */
export function CropFrame({ frame, picture, onChange }: Props) {
  const drag = useRef<{ from: Point; frame: Edges; grip: Grip }>(undefined);

  const takeHold = ({ nativeEvent: { locationX: x, locationY: y, pageX, pageY } }: GestureResponderEvent) => {
    drag.current = { from: { x: pageX, y: pageY }, frame, grip: gripAt({ x, y }, frame) };
  };
  const follow = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    if (!drag.current) return;
    const { from, frame: former, grip } = drag.current;
    onChange(dragFrame(former, grip, { x: pageX - from.x, y: pageY - from.y }, picture));
  };
  const { left, top, right, bottom } = frame;
  return (
    <View
      testID="crop-area"
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={() => true}
      onResponderGrant={takeHold}
      onResponderMove={follow}
    >
      <View pointerEvents="none" style={[styles.frame, { left, top, width: right - left, height: bottom - top }]}>
        <View style={[styles.third, styles.upright, { left: '33.3%' }]} />
        <View style={[styles.third, styles.upright, { left: '66.6%' }]} />
        <View style={[styles.third, styles.level, { top: '33.3%' }]} />
        <View style={[styles.third, styles.level, { top: '66.6%' }]} />
        <View style={[styles.corner, { left: 0, top: 0, borderLeftWidth: 4, borderTopWidth: 4 }]} />
        <View style={[styles.corner, { right: 0, top: 0, borderRightWidth: 4, borderTopWidth: 4 }]} />
        <View style={[styles.corner, { left: 0, bottom: 0, borderLeftWidth: 4, borderBottomWidth: 4 }]} />
        <View style={[styles.corner, { right: 0, bottom: 0, borderRightWidth: 4, borderBottomWidth: 4 }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    borderWidth: 1,
    borderColor: Colors.White,
    boxShadow: `0 0 0 2000px ${Colors.BlackTransparent50}`,
  },
  third: { position: 'absolute', backgroundColor: Colors.WhiteTransparent50 },
  upright: { top: 0, bottom: 0, width: StyleSheet.hairlineWidth },
  level: { left: 0, right: 0, height: StyleSheet.hairlineWidth },
  corner: { position: 'absolute', width: 24, height: 24, borderColor: Colors.White },
});
