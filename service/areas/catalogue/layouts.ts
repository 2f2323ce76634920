/*
 * Turns a layout id into the sections that the catalogue browser shows, from a fixed table.
 * sectionsOf looks the layout up and maps its sections through sectionRecord, which gives each
 * kind its own `__typename` and fields. Lists of products and vendors are returned as functions
 * taking `first`, so no search runs until one of them is called. A banner carries the id of
 * another layout, which can be passed to sectionsOf in turn.
 */
import type { World } from '../../base/world.ts';
import type { ObjectName } from '../drawings/objects.ts';
import { drawingUrl } from '../drawings/url.ts';
import { productRecord, vendorRecord } from './records.ts';
import { search, type Filter } from './search.ts';
import { VENDORS } from './vendors.ts';

/**
 * `kind` decides which fields exist. A products section stores a filter and a default size instead
 * of products, so its content follows the catalogue.
 */
type Section =
  | { kind: 'products'; id: string; header: string; filter: Filter; size: number }
  | { kind: 'vendors'; id: string; header: string }
  | {
      kind: 'banner';
      id: string;
      title: string;
      subtitle: string;
      colour: string;
      subject: ObjectName;
      leadsTo: string;
    };

/** How many products a section has, unless the app wants fewer. */
const SECTION_SIZE = 10;

/**
 * Most layouts rely on the default size; 'studio-everything' passes 40 instead.
 */
const products = (id: string, header: string, filter: Filter, size = SECTION_SIZE): Section => ({
  kind: 'products',
  id,
  header,
  filter,
  size,
});

/** The catalogue browser's sections by layout id. Banners link to other layouts. */
const LAYOUTS: Record<string, readonly Section[]> = {
  main: [
    products('trending', 'Trending now', { tags: ['sale'] }),
    { kind: 'vendors', id: 'vendors', header: 'Top retailers' },
    {
      kind: 'banner',
      id: 'banner-studio',
      title: 'A studio to love',
      subtitle: 'Everything for your corner of clay',
      colour: '#F4E3D3',
      subject: 'tools',
      leadsTo: 'studio',
    },
    products('recommended', 'Picked for you', { category: 'ceramics' }),
    products('tables', 'For slow mornings', { category: 'kitchen' }),
    products('new', 'New this month', { tags: ['new'] }),
    {
      kind: 'banner',
      id: 'banner-gifts',
      title: 'Gifts under $40',
      subtitle: 'Small things, well made',
      colour: '#DDE9E6',
      subject: 'candle',
      leadsTo: 'gifts',
    },
    products('sound', 'Good sound', { category: 'music' }),
    products('wear', 'To wear', { category: 'wear' }),
    products('desk', 'On the desk', { category: 'desk' }),
    products('imports', 'From further away', { category: 'imports' }),
  ],
  studio: [
    products('studio-tools', 'At the wheel', { category: 'studio' }),
    products('studio-light', 'Light to work by', { query: 'lamp' }),
    products('studio-read', 'To read while it dries', { query: 'handbook' }),
    products('studio-notes', 'For your recipes', { query: 'notebook' }),
    products('studio-everything', 'A whole studio', { category: 'studio' }, 40),
    products('studio-raku', 'For raku firings', { query: 'raku' }),
  ],
  gifts: [
    products('gifts-home', 'For their home', { category: 'home', maxPrice: 4000 }),
    products('gifts-table', 'For their table', { category: 'ceramics', maxPrice: 4000 }),
    products('gifts-desk', 'For their desk', { category: 'desk', maxPrice: 4000 }),
  ],
};

/**
 * An unknown layout gives undefined rather than an error. The own-key test keeps an id such as
 * "constructor" from finding something inherited from Object.prototype.
 */
export const sectionsOf = (world: World, layout: string): object[] | undefined =>
  Object.hasOwn(LAYOUTS, layout) ? LAYOUTS[layout]?.map((section) => sectionRecord(world, section)) : undefined;

/**
 * The first two kinds return early, which leaves the compiler with only the banner's fields at the
 * end.
 */
function sectionRecord(world: World, section: Section): object {
  const { id } = section;
  if (section.kind === 'vendors') {
    // Vendors come in the order of VENDORS, and each cursor is the vendor's id.
    const vendors = ({ first = 8 }: { first?: number }) => ({
      edges: VENDORS.slice(0, first).map((vendor) => ({ cursor: vendor.id, node: vendorRecord(world, vendor) })),
    });
    return { __typename: 'CommerceCatalogLayoutVendorsSection', id, header: section.header, vendors };
  }
  if (section.kind === 'products') {
    // The cut comes after the filter. For 'studio-everything', six retailers with three kinds of
    // three products match, 54 in all, and 40 are returned; 'imports' matches only the six rare
    // products and returns them all.
    const storeProducts = ({ first = section.size }: { first?: number }) => ({
      edges: search(section.filter)
        .slice(0, first)
        .map((product) => ({ node: productRecord(world, product) })),
    });
    // `filters` is the very object held in LAYOUTS, so changing it would change the layout for
    // later calls too.
    return {
      __typename: 'CommerceCatalogLayoutProductsSection',
      id,
      header: section.header,
      storeProducts,
      filters: section.filter,
    };
  }
  // `nextLayout` has to be a key of LAYOUTS, as 'studio' and 'gifts' are; sectionsOf would answer
  // undefined for another id.
  return {
    __typename: 'CommerceCatalogLayoutBannerSection',
    id,
    title: section.title,
    subtitle: section.subtitle,
    backgroundColor: section.colour,
    imageAsset: drawingUrl(world, section.subject, id),
    nextLayout: section.leadsTo,
  };
}
