/*
 * Places a round page at the centre of two rings and lets nine faces gather around it one after
 * another, ending with a plus badge on the page's edge. Positions are kept as polar coordinates
 * and turned into the top-left corners that `Piece` expects. The same vector also gives the
 * direction a face comes from, so faces travel inwards along their own radius.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { CorvaMark, Icon } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { Piece, type SceneProps } from './Piece';

/**
 * `angle` is in degrees, with 0 to the right and positive values going clockwise, because y grows
 * downwards. `distance` runs from the scene's centre to the centre of the face.
 */
type Follower = { angle: number; distance: number; size: number; color: string; skin: string };

/**
 * Distances keep the faces on or near the rings, which have radii 92 and 139. The order is the
 * order of arrival: starts run from 0.1 to 0.1 + 8 * 0.075 = 0.7. `angle` serves as the React key,
 * so no two followers may share one.
 */
const followers: Follower[] = [
  { angle: -72, distance: 92, size: 48, color: Colors.Chartreuse, skin: '#8A5A3C' },
  { angle: 100, distance: 92, size: 44, color: Colors.LightOrange, skin: '#F2C9A5' },
  { angle: 188, distance: 92, size: 50, color: Colors.LightBlue, skin: '#C98F66' },
  { angle: 25, distance: 96, size: 42, color: Colors.Pink, skin: '#5B3A29' },
  { angle: -102, distance: 138, size: 40, color: Colors.Yellow, skin: '#E8B48C' },
  { angle: 145, distance: 138, size: 46, color: Colors.LightGreen, skin: '#A66E48' },
  { angle: -32, distance: 140, size: 44, color: Colors.LightPurple, skin: '#F2C9A5' },
  { angle: 62, distance: 140, size: 40, color: Colors.Rose, skin: '#7A4B32' },
  { angle: -142, distance: 140, size: 42, color: Colors.Canopy, skin: '#D9A27A' },
];

/** Followers gather around a page. */
export const GrowScene = ({ progress }: SceneProps) => (
  <>
    <Piece progress={progress} x={0} y={0} start={0} from={{ scale: 0.6 }}>
      <Svg width={320} height={320}>
        <Circle cx={160} cy={160} r={92} stroke={Colors.White} strokeOpacity={0.28} strokeWidth={2} fill="none" />
        <Circle cx={160} cy={160} r={139} stroke={Colors.White} strokeOpacity={0.16} strokeWidth={2} fill="none" />
      </Svg>
    </Piece>
    <Piece progress={progress} x={110} y={110} start={0} from={{ scale: 0 }}>
      <View style={styles.page}>
        <CorvaMark width={58} color={ThemedColors.textOnContainer} />
      </View>
    </Piece>
    {followers.map(({ angle, distance, size, color, skin }, index) => {
      const radians = (angle * Math.PI) / 180;
      const x = Math.cos(radians) * distance;
      const y = Math.sin(radians) * distance;
      // Half the size is subtracted because `Piece` places a corner, not a centre. For angle 100,
      // distance 92 and size 44, x is about -16 and y about 90.6, giving left 122 and top 228.6.
      // The extra 0.6 of the vector makes the face start 1.6 times as far out, at about 147.
      return (
        <Piece
          key={angle}
          progress={progress}
          x={160 + x - size / 2}
          y={160 + y - size / 2}
          start={0.1 + index * 0.075}
          from={{ x: x * 0.6, y: y * 0.6, scale: 0 }}
          floats
        >
          <Face size={size} color={color} skin={skin} />
        </Piece>
      );
    })}
    <Piece progress={progress} x={182} y={174} start={0.8} from={{ y: 40, scale: 0 }}>
      <View style={styles.plus}>
        <Icon name="add" size={20} strokeWidth={3} color={Colors.White} />
      </View>
    </Piece>
  </>
);

/**
 * The view box scales the drawing to any `size`. The lower arc of the shoulders has the circle's
 * own radius of 24, so they end at its edge instead of spilling over.
 */
const Face = ({ size, color, skin }: { size: number; color: string; skin: string }) => (
  <Svg width={size} height={size} viewBox="0 0 48 48">
    <Circle cx={24} cy={24} r={24} fill={color} />
    <Path d="M9 42.6a15 15 0 0 1 30 0 24 24 0 0 1-30 0Z" fill={Colors.Black} fillOpacity={0.78} />
    <Circle cx={24} cy={19.5} r={8.5} fill={skin} />
  </Svg>
);

/**
 * The badge overlaps the page, and its border has the same colour as this slide's
 * `backgroundColor` in `welcomeSlidesData`, so it reads as a gap between the two.
 */
const styles = StyleSheet.create({
  page: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
    backgroundColor: Colors.Lavender,
  },
  plus: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    borderWidth: 3,
    borderColor: Colors.Dahlia,
    backgroundColor: Colors.Rose,
  },
});
