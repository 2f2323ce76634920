export type RemoteImageProps = {
  /** May be an SVG, which is rendered as an image, so nothing in it can run or load anything. */
  uri: string;
  width: number | '100%';
  height: number | '100%';
  /** By default the whole image shows; "cover" fills the box and crops. */
  fit?: 'contain' | 'cover';
  onError?: () => void;
};
