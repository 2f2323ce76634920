type Props = {
  query: string;
};

/** Asks which brand or retailer the catalogue lacks. */
export function NoSearchResults(_props: Props) {
  return null;
}
