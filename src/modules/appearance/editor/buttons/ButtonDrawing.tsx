/*
 * Builds the picture of a button from the layers listed for its style, drawn in order, so a later
 * layer covers an earlier one. A layer is either a path, stretched as an SVG, or a box put
 * together from a position, corners and a paint. Measures are static, while colours follow the
 * current colour scheme.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { buttonDrawings, type ButtonStyle, type Corners, type Layer } from './buttonDrawings';

type Size = { width: number; height: number };

/** A small picture of a button style. Hidden from screen readers: the parent must have the label. */
export function ButtonDrawing({ buttonStyle, ...size }: Size & { buttonStyle: ButtonStyle }) {
  const layers: readonly Layer[] = buttonDrawings[buttonStyle];
  return (
    <View aria-hidden style={size}>
      {layers.map((layer, index) => (
        <DrawnLayer key={index} layer={layer} size={size} />
      ))}
    </View>
  );
}

function DrawnLayer({ layer, size }: { layer: Layer; size: Size }) {
  const styles = useThemedStyleSheet(themedStyles);
  const scheme = useColorScheme();
  if ('path' in layer) {
    // The margin comes off both sides, so a drawing of 52 by 32 leaves 48 by 28, exactly the view
    // box, and the path keeps its scale. Other sizes stretch it, without keeping its proportions.
    return (
      <Svg
        width={size.width - 2 * margin}
        height={size.height - 2 * margin}
        viewBox="0 0 48 28"
        preserveAspectRatio="none"
        style={staticStyles.cutout}
      >
        <Path d={layer.path} fill={getColor(ThemedColors.appearanceFill, scheme)} />
      </Svg>
    );
  }
  // A layer without a position of its own fills the drawing up to the margin.
  const { paint, corners, position = staticStyles.fill } = layer;
  // A shadow can't come from the themed styles like the other paints: its colour is part of the
  // `boxShadow` string, so it is looked up for the scheme first.
  return (
    <View
      style={[
        staticStyles.box,
        position,
        corners && radiusOf(corners, size.height),
        paint === 'shadow'
          ? { ...staticStyles.shadow, boxShadow: `0 4px 4px ${getColor(ThemedColors.secondary, scheme)}` }
          : styles[paint],
      ]}
    />
  );
}

function radiusOf(corners: Corners, height: number): ViewStyle {
  switch (corners) {
    case 'slight':
      return { borderRadius: BorderRadiuses.SM };
    case 'rounded':
      return { borderRadius: BorderRadiuses.SM + 2 };
    case 'circular':
      // Half of the full height gives round ends. At a height of 32 that is 16, more than half of
      // the 28 inside the margin, so a box that fills the drawing is still fully round.
      return { borderRadius: height / 2 };
    case 'circularLeft':
      return { borderTopLeftRadius: height / 2, borderBottomLeftRadius: height / 2 };
  }
}

/**
 * Must stay above `staticStyles`, which reads it as soon as the module loads. The component above
 * reads it later, when it renders.
 */
const margin = 2;

const staticStyles = StyleSheet.create({
  box: { position: 'absolute' },
  fill: { top: margin, left: margin, right: margin, bottom: margin },
  cutout: { margin },
  shadow: { opacity: 0.12 },
});

/**
 * The keys are the paints that a box can have besides 'shadow', as `styles[paint]` looks them up
 * by name.
 */
const themedStyles = ThemedStyleSheet.create({
  solid: { backgroundColor: ThemedColors.appearanceFill },
  outline: { borderWidth: 1, borderColor: ThemedColors.appearanceFill },
  card: { borderWidth: 1, borderColor: ThemedColors.appearanceFill, backgroundColor: ThemedColors.container },
});
