/*
 * Draws a page in the middle of the scene and lets four coloured rows fly onto it from alternating
 * sides, followed by two floating bubbles. `ConnectScene` holds no state: it hands the shared
 * `progress` to every `Piece`, and the `start` values alone decide the order of entry. Pieces are
 * absolutely positioned, so later ones are painted over the page that comes first.
 */
import { StyleSheet, View } from 'react-native';
import { CorvaMark, Icon, type IconName } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { Piece, type SceneProps } from './Piece';

/**
 * `width` is the length of the dark bar inside the row, not of the row itself, and `from` is an
 * offset from the row's final position.
 */
type Row = { icon: IconName; color: string; width: number; from: { x: number; y: number; rotation: number } };

/**
 * The array order sets both place and timing. Tops are 42 apart (122, 164, 206, 248), which leaves
 * gaps of 8 between rows 34 high. Starts are 0.14, 0.27, 0.40 and 0.53; as an entry lasts 0.16, a
 * row sets off just before the previous one has landed. The last lands at 0.69, ahead of the first
 * bubble at 0.72. `icon` is also the React key, so it must stay unique.
 */
const rows: Row[] = [
  { icon: 'video', color: Colors.Chartreuse, width: 58, from: { x: -230, y: -90, rotation: -50 } },
  { icon: 'calendar', color: Colors.Lavender, width: 44, from: { x: 230, y: -40, rotation: 40 } },
  { icon: 'shop', color: Colors.LightOrange, width: 64, from: { x: -230, y: 60, rotation: 35 } },
  { icon: 'image', color: Colors.LightBlue, width: 50, from: { x: 230, y: 110, rotation: -45 } },
];

/** Links of different kinds fly onto one page. */
export const ConnectScene = ({ progress }: SceneProps) => (
  <>
    <Piece progress={progress} x={82} y={10} start={0} from={{ y: 120, scale: 0.8 }}>
      <View style={styles.phone}>
        <View style={styles.picture}>
          <CorvaMark width={26} color={ThemedColors.textOnLightContainer} />
        </View>
        <View style={styles.name} />
        <View style={styles.bio} />
      </View>
    </Piece>
    {rows.map(({ icon, color, width, from }, index) => (
      <Piece key={icon} progress={progress} x={96} y={122 + index * 42} start={0.14 + index * 0.13} from={from}>
        <View style={[styles.row, { backgroundColor: color }]}>
          <Icon name={icon} size={18} color={Colors.Black} />
          <View style={[styles.line, { width }]} />
        </View>
      </Piece>
    ))}
    <Piece progress={progress} x={30} y={52} start={0.72} from={{ scale: 0 }} floats>
      <View style={[styles.bubble, { backgroundColor: Colors.Rose }]}>
        <Icon name="star" size={22} color={Colors.White} />
      </View>
    </Piece>
    <Piece progress={progress} x={240} y={88} start={0.78} from={{ scale: 0 }} floats>
      <View style={[styles.bubble, { backgroundColor: Colors.Purple }]}>
        <Icon name="link" size={22} color={Colors.White} />
      </View>
    </Piece>
  </>
);

/**
 * The phone (82 + 156 / 2) and the rows (96 + 128 / 2) share the centre line x = 160. In a row,
 * padding, icon and gap take 38 of the 128, so a bar may be at most 90 wide to fit.
 */
const styles = StyleSheet.create({
  phone: {
    width: 156,
    height: 300,
    alignItems: 'center',
    padding: 20,
    borderRadius: 30,
    backgroundColor: Colors.White,
  },
  picture: {
    width: 46,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
    backgroundColor: Colors.LightPrimary,
  },
  name: { width: 74, height: 9, marginTop: 11, borderRadius: 5, backgroundColor: Colors.Smoke },
  bio: { width: 48, height: 7, marginTop: 6, borderRadius: 4, backgroundColor: Colors.BgLightGrey },
  row: {
    width: 128,
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 10,
    borderRadius: 12,
  },
  line: { height: 7, borderRadius: 4, backgroundColor: Colors.Black, opacity: 0.7 },
  bubble: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center', borderRadius: 25 },
});
