import type { RemoteImageProps } from './RemoteImage.types';

/** React Native Web's own `Image` measures itself and renders three times, which adds up where many appear at once. */
export const RemoteImage = ({ uri, width, height, fit = 'contain', onError }: RemoteImageProps) => (
  // With a key, so that a recycled one doesn't show the last picture until the next one has loaded.
  <img
    key={uri}
    src={uri}
    alt=""
    draggable={false}
    onError={onError}
    style={{ width, height, flexShrink: 0, objectFit: fit }}
  />
);
