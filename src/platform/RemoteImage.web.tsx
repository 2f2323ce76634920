import { Image } from 'react-native';
import type { RemoteImageProps } from './RemoteImage.types';

export const RemoteImage = ({ uri, width, height, fit = 'contain', onError }: RemoteImageProps) => (
  <Image source={{ uri }} resizeMode={fit} onError={onError} style={{ width, height }} />
);
