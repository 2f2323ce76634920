import { Image } from 'expo-image';
import type { RemoteImageProps } from './RemoteImage.types';

/** React Native's own `Image` can't decode SVG on phones. */
export const RemoteImage = ({ uri, width, height, fit = 'contain', onError }: RemoteImageProps) => (
  <Image source={{ uri }} contentFit={fit} onError={onError} style={{ width, height }} />
);
