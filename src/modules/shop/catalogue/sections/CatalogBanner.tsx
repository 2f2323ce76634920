import type { AddMode } from '@/navigation/routes/shopParameters';
import type { BannerSection } from '../catalogueRecords';

type Props = {
  section: BannerSection;
  catalogBannerType?: 'FULL_WIDTH' | 'ROUNDED';
  addMode?: AddMode;
};

/** Leads to a layout of its own. */
export function CatalogBanner(_props: Props) {
  return null;
}
