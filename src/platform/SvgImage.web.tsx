/*
 * Leaves the decoding of the SVG to the browser, through React Native's `Image`.
 */
import { Image } from 'react-native';
import type { SvgImageProps } from './SvgImage.types';

export const SvgImage = ({ uri, size, onError }: SvgImageProps) => (
  <Image source={{ uri }} resizeMode="contain" onError={onError} style={{ width: size, height: size }} />
);
