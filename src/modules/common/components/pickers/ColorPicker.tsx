/*
 * Lets a user choose a colour by dragging over a panel and along a slider. Both tracks share one
 * animated HSV value, `draggedColor`, from which the colours of the thumbs, the panel and the
 * swatch are derived without a render. When a track reports a finished colour, `change` stores it
 * together with its hex code and hands the code to the caller. A `value` that differs from the
 * stored code then replaces the stored colour.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { LinearGradient } from '../loaders/LinearGradient';
import { ColorPickerTrack } from './ColorPickerTrack';
import { hexToHsv, type Hsv } from './hsv';
import { hsvToHex } from './hsvWorklets';

type Props = {
  /** A hex colour. */
  value: string;
  /** Called with "#" and six capitals when a drag ends: until then only the UI thread is busy. */
  onChange: (color: string) => void;
};

/**
 * Turns a share from 0 to 1 into a whole percentage: 0.256 gives 26.
 */
const percent = (share: number) => Math.round(share * 100);

/** A panel for saturation and brightness, and a slider for the hue. It fills a higher parent. */
export function ColorPicker({ value, onChange }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Kept beside its hex code, in which greys have no hue and black has no saturation.
  const [picked, setPicked] = useState(() => ({ value, color: hexToHsv(value) }));
  // Setting state while rendering makes React render again at once, before the children see the
  // old colour. The code that `change` has just reported comes back equal and skips this, so a
  // grey keeps the hue it was picked with. A caller that keeps its old value after `onChange` gets
  // the old colour back.
  if (picked.value !== value) setPicked({ value, color: hexToHsv(value) });
  const { color } = picked;

  const draggedColor = useSharedValue(color);
  // Brings the thumbs to a colour that came from a step or a new `value`. A drag writes the shared
  // value itself.
  useEffect(() => draggedColor.set(color), [draggedColor, color]);
  const hex = useDerivedValue(() => hsvToHex(draggedColor.get()));
  // The hue alone, as the base under the panel's white and black gradients.
  const pureHue = useDerivedValue(() => hsvToHex({ hue: draggedColor.get().hue, saturation: 1, brightness: 1 }));
  const panelStyle = useAnimatedStyle(() => ({ backgroundColor: pureHue.get() }));
  const swatchStyle = useAnimatedStyle(() => ({ backgroundColor: hex.get() }));

  function change(next: Hsv) {
    // The same string must be stored and reported, or the comparison during render would fail and
    // the colour would be read back from hex.
    const nextValue = hsvToHex(next);
    setPicked({ value: nextValue, color: next });
    onChange(nextValue);
  }

  const track = { draggedColor, color, onChange: change };
  return (
    <View style={staticStyles.picker}>
      <ColorPickerTrack
        {...track}
        x="saturation"
        y="brightness"
        thumbColor={hex}
        label={t('uiMobile:ColorPicker.shade')}
        valueText={t('uiMobile:ColorPicker.shadeValue', {
          saturation: percent(color.saturation),
          brightness: percent(color.brightness),
        })}
        style={staticStyles.panel}
      >
        <Animated.View style={[staticStyles.shades, panelStyle]}>
          <LinearGradient colors={['#FFFFFF', '#FFFFFF00']} start={left} end={right} style={StyleSheet.absoluteFill} />
          <LinearGradient colors={['#00000000', '#000000']} style={StyleSheet.absoluteFill} />
        </Animated.View>
      </ColorPickerTrack>
      <View style={staticStyles.row}>
        <View style={staticStyles.swatchColumn}>
          <Animated.View style={[styles.swatch, swatchStyle]} />
        </View>
        <ColorPickerTrack
          {...track}
          x="hue"
          thumbColor={pureHue}
          label={t('uiMobile:ColorPicker.hue')}
          valueText={`${Math.round(color.hue * 360)}°`}
          style={staticStyles.slider}
        >
          <View style={staticStyles.hues}>
            <LinearGradient colors={hues} start={left} end={right} style={staticStyles.fill} />
          </View>
        </ColorPickerTrack>
      </View>
    </View>
  );
}

const left = { x: 0, y: 0 };
const right = { x: 1, y: 0 };
const red = '#FF0000';
/**
 * Neighbours are 60° apart, so a hue's share of the circle matches its place in the row: green, at
 * 120° or 1/3, is two of six steps along. Red stands at both ends because 0° and 360° are the same
 * hue.
 */
const hues = [red, '#FFFF00', '#00FF00', '#00FFFF', '#0000FF', '#FF00FF', red] as const;

const staticStyles = StyleSheet.create({
  fill: { flex: 1 },
  picker: { flexGrow: 1, gap: Spacing.SMD },
  panel: { flexGrow: 1, flexBasis: 88, borderRadius: BorderRadiuses.MD },
  shades: { ...StyleSheet.absoluteFill, overflow: 'hidden', borderRadius: BorderRadiuses.MD },
  row: { flexDirection: 'row', alignItems: 'center' },
  swatchColumn: { flex: 1 },
  slider: { flex: 4, justifyContent: 'center', height: 44, borderRadius: 22 },
  // The thumb's center only reaches the ends of the gradient, which are both red.
  hues: { height: 16, paddingHorizontal: Spacing.MD, borderRadius: 8, backgroundColor: red },
});

const themedStyles = ThemedStyleSheet.create({
  swatch: { width: 40, height: 40, borderWidth: 1, borderColor: ThemedColors.midGrey, borderRadius: 20 },
});
