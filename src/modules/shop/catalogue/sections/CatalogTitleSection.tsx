type Props = {
  title?: string;
  subtitle?: string;
  /** Adds a link at the end. */
  onPress?: () => void;
  isTemplate?: boolean;
};

/** The title row of a section. */
export function CatalogTitleSection(_props: Props) {
  return null;
}
