import Svg, { Path } from 'react-native-svg';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { fontPreviews } from '../../shared/fontPreviews';

type Props = { fontId: string; width?: number };

/** "Aa" in one of the page's fonts. Hidden from screen readers: the parent must have the label. */
export function FontPreview({ fontId, width = 64 }: Props) {
  const color = getColor(ThemedColors.iconDefault, useColorScheme());
  return (
    <Svg width={width} height={(width / 560) * 400} viewBox="0 0 560 400" aria-hidden>
      <Path d={fontPreviews[fontId]} fill={color} />
    </Svg>
  );
}
