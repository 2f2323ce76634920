/*
 * Calls the scene of the given name with the current palette and draws it over an ellipse that
 * serves as the ground.
 */
import Svg, { Ellipse } from 'react-native-svg';
import { usePalette } from './palette';
import { scenes, type SceneName } from './scenes';

type Props = { name: SceneName; width?: number };

/**
 * The part of the drawing that shows: x from 8 to 200, y from -4 to 144. The top is negative
 * because the ball on the hat in `party` reaches y = -1.
 */
const frame = { left: 8, top: -4, width: 192, height: 148 };

/** A decorative illustration for empty and error states, hidden from screen readers. */
export function Illustration({ name, width = frame.width }: Props) {
  const palette = usePalette();
  return (
    <Svg
      width={width}
      height={(width * frame.height) / frame.width}
      viewBox={`${frame.left} ${frame.top} ${frame.width} ${frame.height}`}
      aria-hidden
    >
      <Ellipse cx={92} cy={137} rx={70} ry={6} fill={palette.ground} />
      {scenes[name](palette)}
    </Svg>
  );
}
