import { useMemo } from 'react';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import type { AddMode } from '@/navigation/routes/shopParameters';
import type { CatalogueSection, VendorsSection } from './catalogueRecords';
import { CatalogBanner } from './sections/CatalogBanner';
import { ProductsCarousel } from './sections/ProductsCarousel';
import { VendorsGrid } from './sections/VendorsGrid';

type Props<Section = CatalogueSection> = { section: Section; addMode: AddMode | undefined };

/** Nothing for a kind of section that this version of the app doesn't know. */
export function CatalogueSectionView({ section, addMode }: Props) {
  switch (section.__typename) {
    case 'CommerceCatalogLayoutProductsSection':
      return <ProductsCarousel section={section} addMode={addMode} />;
    case 'CommerceCatalogLayoutVendorsSection':
      return <Vendors section={section} addMode={addMode} />;
    case 'CommerceCatalogLayoutBannerSection':
      return addMode?.type === 'myShop' ? null : (
        <CatalogBanner section={section} catalogBannerType="ROUNDED" addMode={addMode} />
      );
  }
}

function Vendors({ section: { id, header, vendors }, addMode }: Props<VendorsSection>) {
  const nodes = useMemo(() => vendors?.edges?.flatMap(({ node }) => node ?? []) ?? [], [vendors]);
  const openAll = () =>
    navigateTo(RootRoutes.ShopProductCatalogVendorsList, { id, addMode, analyticsValues: { id, addMode } });
  return <VendorsGrid id={id} title={header} vendors={nodes} addMode={addMode} onSeeAllPressed={openAll} />;
}
