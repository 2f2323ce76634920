type Props = { thumbnailSrc: string | null | undefined; width?: number };

export function UgcCard(_props: Props) {
  return null;
}
