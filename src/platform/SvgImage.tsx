import { Image } from 'expo-image';
import type { SvgImageProps } from './SvgImage.types';

/** React Native's own `Image` can't decode SVG on phones. */
export const SvgImage = ({ uri, size, onError }: SvgImageProps) => (
  <Image source={{ uri }} contentFit="contain" onError={onError} style={{ width: size, height: size }} />
);
