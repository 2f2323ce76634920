import { Image } from 'expo-image';
import type { RemoteImageProps } from './RemoteImage.types';

/**
 * React Native's own `Image` can't decode SVG on phones. When a list recycles it, the last picture doesn't stay until the
 * next one has loaded.
 */
export const RemoteImage = ({ uri, width, height, fit = 'contain', onError }: RemoteImageProps) => (
  <Image source={{ uri }} recyclingKey={uri} contentFit={fit} onError={onError} style={{ width, height }} />
);
