import Svg from 'react-native-svg';
import { getPalette } from '@/modules/common';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { scenes, type Scene, type ShopSceneName } from './scenes';

type Props = {
  name: ShopSceneName;
  /** Without a width, the picture fits into its parent. */
  width?: number;
};

/** A decorative illustration of the shop, hidden from screen readers. */
export function ShopIllustration({ name, width }: Props) {
  const scheme = useColorScheme();
  const scene: Scene = scenes[name];
  return (
    <Svg
      width={width ?? '100%'}
      height={width ? (width * scene.height) / scene.width : '100%'}
      viewBox={`0 0 ${scene.width} ${scene.height}`}
      aria-hidden
    >
      {scene.draw(getPalette(scene.panel ? 'light' : scheme))}
    </Svg>
  );
}
