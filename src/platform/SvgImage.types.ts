/** A square, remote SVG. It is rendered as an image, so nothing in it can run or load anything. */
export type SvgImageProps = { uri: string; size: number; onError?: () => void };
