/*
 * Draws the crop frame over the picture and turns touches into new frames. The first touch fixes
 * which edges are held, and each move computes a frame from that starting point and hands it to
 * `onChange`. The component keeps no frame of its own, so it only moves on screen once the parent
 * passes the new one back in `frame`.
 */
import { useRef } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { Colors } from '@/theme/Colors';
import { dragFrame, gripAt, type Edges, type Grip, type Point, type Size } from './cropGeometry';

type Props = { frame: Edges; picture: Size; onChange: (frame: Edges) => void };

/** Dragging an edge or a corner resizes the frame, and dragging the middle moves it. The area outside is dimmed. */
export function CropFrame({ frame, picture, onChange }: Props) {
  // A ref, because moves need the values from the start of the drag and changing them needs no
  // render. It is overwritten at the next touch.
  const drag = useRef<{ from: Point; frame: Edges; grip: Grip }>(undefined);

  const startDrag = ({ nativeEvent: { locationX: x, locationY: y, pageX, pageY } }: GestureResponderEvent) => {
    // The grip needs the position within the picture, which is what locationX and locationY give,
    // as the frame's own views take no touches. Distances are measured in page coordinates, which
    // don't depend on the touched view.
    drag.current = { from: { x: pageX, y: pageY }, frame, grip: gripAt({ x, y }, frame) };
  };
  const updateDrag = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    if (!drag.current) return;
    const { from, frame: startFrame, grip } = drag.current;
    // The whole distance since the touch began is applied to the starting frame, not to the
    // current one. After a finger overshoots the picture's border, the edge therefore follows
    // again only when the finger is back at it.
    onChange(dragFrame(startFrame, grip, { x: pageX - from.x, y: pageY - from.y }, picture));
  };
  const { left, top, right, bottom } = frame;
  return (
    <View
      testID="crop-area"
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={() => true}
      onResponderGrant={startDrag}
      onResponderMove={updateDrag}
    >
      <View pointerEvents="none" style={[styles.frame, { left, top, width: right - left, height: bottom - top }]}>
        <View style={[styles.gridLine, styles.vertical, { left: '33.3%' }]} />
        <View style={[styles.gridLine, styles.vertical, { left: '66.6%' }]} />
        <View style={[styles.gridLine, styles.horizontal, { top: '33.3%' }]} />
        <View style={[styles.gridLine, styles.horizontal, { top: '66.6%' }]} />
        <View style={[styles.corner, { left: 0, top: 0, borderLeftWidth: 4, borderTopWidth: 4 }]} />
        <View style={[styles.corner, { right: 0, top: 0, borderRightWidth: 4, borderTopWidth: 4 }]} />
        <View style={[styles.corner, { left: 0, bottom: 0, borderLeftWidth: 4, borderBottomWidth: 4 }]} />
        <View style={[styles.corner, { right: 0, bottom: 0, borderRightWidth: 4, borderBottomWidth: 4 }]} />
      </View>
    </View>
  );
}

/**
 * The dimming is the frame's own shadow, spread 2000 points outwards without blur, so it needs a
 * parent that clips it to the picture.
 */
const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    borderWidth: 1,
    borderColor: Colors.White,
    boxShadow: `0 0 0 2000px ${Colors.BlackTransparent50}`,
  },
  gridLine: { position: 'absolute', backgroundColor: Colors.WhiteTransparent50 },
  vertical: { top: 0, bottom: 0, width: StyleSheet.hairlineWidth },
  horizontal: { left: 0, right: 0, height: StyleSheet.hairlineWidth },
  corner: { position: 'absolute', width: 24, height: 24, borderColor: Colors.White },
});
