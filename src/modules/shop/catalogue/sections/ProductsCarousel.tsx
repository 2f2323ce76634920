/*
 * Shows a section as a title with a link above a row of its products. The products are taken out
 * of the section's edges and converted for the row, while the link works from the section itself.
 * For a template it opens the collection with the products included; otherwise it opens a list
 * that loads its own products from the section's id and filters.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Spacing } from '@/theme/Sizes';
import { toShopProducts } from '../../products/shopProduct';
import type { AddMode } from '../../shared/AddMode';
import type { ProductsSection } from '../../shared/catalogueSections';
import { CatalogTitleSection } from './CatalogTitleSection';
import { ProductsRow } from './ProductsRow';

type Props = {
  section: ProductsSection;
  addMode?: AddMode;
  /** The products belong together, as a collection to copy. */
  isTemplate?: boolean;
};

/** A titled row of products. */
export const ProductsCarousel = memo(function ProductsCarousel({ section, addMode, isTemplate = false }: Props) {
  const { t } = useTranslation();
  // Converted again only for another section, so the row keeps the same array when just `addMode`
  // changes.
  const products = useMemo(() => toShopProducts(productsIn(section)), [section]);
  return (
    <View style={styles.section}>
      <CatalogTitleSection
        title={section.header}
        subtitle={isTemplate ? t('Shop:catalog.numProducts', { count: products.length }) : undefined}
        onPress={() => (isTemplate ? openTemplate(section, addMode) : openProducts(section, addMode))}
        isTemplate={isTemplate}
      />
      <ProductsRow products={products} addMode={addMode} />
    </View>
  );
});

/**
 * Leaves out edges without a node: `[{ node: a }, { node: null }]` gives `[a]`. A section without
 * products or edges gives an empty array.
 */
const productsIn = ({ storeProducts }: ProductsSection) =>
  storeProducts?.edges?.flatMap(({ node }) => node ?? []) ?? [];

/**
 * Wraps the nodes in edges again, now without the empty ones, so the collection holds as many
 * products as the subtitle counted. A missing header becomes ''.
 */
function openTemplate(section: ProductsSection, addMode: AddMode | undefined): void {
  const storeProducts = { edges: productsIn(section).map((node) => ({ node })) };
  const template = { storeProducts, title: section.header ?? '', addMode };
  navigateTo(RootRoutes.ShopCollectionTemplate, { ...template, analyticsValues: template });
}

/**
 * Passes no products on, since `SectionContent` chooses a source by the id and queries it, with
 * the filters where that source takes them.
 */
function openProducts({ id, header, filters }: ProductsSection, addMode: AddMode | undefined): void {
  const list = { id, title: header ?? '', filters, addMode };
  navigateTo(RootRoutes.ShopProductCatalogProductList, { ...list, analyticsValues: list });
}

/**
 * The padding above and below belongs to the section itself, so carousels under one another are
 * spaced without help from their parent.
 */
const styles = StyleSheet.create({ section: { gap: Spacing.SMD, paddingVertical: Spacing.SMD } });
