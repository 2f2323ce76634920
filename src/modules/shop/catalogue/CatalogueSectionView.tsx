/*
 * Chooses the component for a catalogue section by its `__typename` and passes the add mode on.
 * Product sections and banners go to their components as they are, whereas vendor sections go
 * through a local wrapper that flattens the connection and adds the way to the full list.
 */
import { memo } from 'react';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import type { AddMode } from '../shared/AddMode';
import type { CatalogueSection, VendorsSection } from '../shared/catalogueSections';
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
      // Without an add mode the banner still shows; only 'myShop' leaves it out.
      return addMode?.type === 'myShop' ? null : (
        <CatalogBanner section={section} catalogBannerType="ROUNDED" addMode={addMode} />
      );
  }
}

const Vendors = memo(function Vendors({ section: { id, header, vendors }, addMode }: Props<VendorsSection>) {
  // A null node turns into an empty array, which flatMap drops: A, null, B become A, B. Missing
  // vendors or edges give an empty grid.
  const nodes = vendors?.edges?.flatMap(({ node }) => node ?? []) ?? [];
  const openAll = () =>
    navigateTo(RootRoutes.ShopProductCatalogVendorsList, { id, addMode, analyticsValues: { id, addMode } });
  return <VendorsGrid id={id} title={header} vendors={nodes} addMode={addMode} onSeeAllPressed={openAll} />;
});
