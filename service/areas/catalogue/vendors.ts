/*
 * Defines the retailers whose products fill the catalogue. A short table of labels and categories
 * is expanded by vendorOf, which derives the id from the label and draws the other values with
 * that id as key. Two hand-written vendors are added at the end; they sell no category, so
 * products are generated only for the others.
 */
import { chance, intBetween } from '../../story/chance.ts';

/**
 * A new category also needs its kinds in the product generator, whose table must cover all of
 * these.
 */
export type Category = 'ceramics' | 'studio' | 'home' | 'kitchen' | 'music' | 'wear' | 'desk';

/**
 * The id starts the ids of the vendor's products, so it has to be unique.
 */
export type Vendor = {
  id: string;
  label: string;
  domain: string;
  sells: readonly Category[];
  /** Percentages; none if both are 0. */
  commission: [min: number, max: number];
  isNew: boolean;
  hasNoLogo?: true;
};

/** All are fictional, except Amazon, which the app treats specially. */
const RETAILERS: [label: string, ...sells: Category[]][] = [
  ['Amazon', 'kitchen', 'desk', 'home', 'music'],
  ['Clay Warehouse', 'ceramics', 'studio'],
  ['Kiln & Co', 'ceramics', 'studio'],
  ['Northline', 'home', 'kitchen'],
  ['Paperhouse', 'desk'],
  ['Linen Lane', 'wear', 'home'],
  ['Copper Pot', 'kitchen'],
  ['Slow Morning', 'ceramics', 'kitchen'],
  ['Field & Ferry', 'wear'],
  ['Sunday Records', 'music'],
  ['Fret House', 'music'],
  ['Halden Audio', 'music', 'desk'],
  ['Botanist', 'home'],
  ['Little Fires', 'home'],
  ['Studio Supply', 'studio', 'desk'],
  ['Glaze Library', 'studio'],
  ['Harbour Goods', 'home', 'wear'],
  ['Marrow & Mint', 'kitchen'],
  ['Ink Parade', 'desk'],
  ['Wool Street', 'wear'],
  ['Tidal Sound', 'music'],
  ['Juniper Home', 'home', 'ceramics'],
  ['The Apron Works', 'studio', 'wear'],
  ['Bright Table', 'ceramics', 'kitchen'],
  ['Night Desk', 'desk'],
  ['Pedal Board', 'music'],
  ['Terra Nova', 'ceramics'],
  ['Common Thread', 'wear'],
  ['Loaf', 'kitchen'],
  ['Window Seat', 'home', 'desk'],
  ['Cedar & Salt', 'home'],
  ['Second Side', 'music'],
  ['Workbench', 'studio'],
  ['Plain Goods', 'kitchen', 'home', 'desk'],
];

/**
 * "&" is spelled out before other characters are removed, so "Kiln & Co" becomes "kilnandco".
 * Labels that differ only in spaces or punctuation would collide.
 */
const keyOf = (label: string) =>
  label
    .toLowerCase()
    .replace(/&/g, 'and')
    .replace(/[^a-z]+/g, '');

/** These two sell only the rare products. */
export const NORDIC_ATELIER: Vendor = {
  id: 'ateliernord',
  label: 'Atelier Nord',
  domain: 'ateliernord.example',
  sells: [],
  commission: [5, 9],
  isNew: false,
  hasNoLogo: true,
};
/**
 * Its commission of [0, 0] is the case where no percentage range is shown.
 */
export const GUILD: Vendor = {
  id: 'thepottersguild',
  label: 'The Potters’ Guild',
  domain: 'pottersguild.example',
  sells: [],
  commission: [0, 0],
  isNew: false,
};

/**
 * Depends on the label alone, so reordering the table leaves a retailer's values as they are.
 */
const vendorOf = ([label, ...sells]: (typeof RETAILERS)[number]): Vendor => {
  const id = keyOf(label);
  const min = intBetween(2, 6, 'commission', id);
  // The maximum is built on the minimum, so the range can't be reversed: 4 with a bonus of 7 gives
  // [4, 11].
  const max = min + intBetween(2, 12, 'bonus', id);
  const domain = label === 'Amazon' ? 'amazon.com' : `${id}.example`;
  return { id, label, domain, sells, commission: [min, max], isNew: chance('new', id) < 0.15 };
};

/**
 * The order is visible, because the browser's vendor section takes the first ones.
 */
export const VENDORS: readonly Vendor[] = [...RETAILERS.map(vendorOf), NORDIC_ATELIER, GUILD];
