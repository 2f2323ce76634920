/*
 * Storybook pages that show product and collection cards inside CardStage, which supplies the
 * providers and the draggable list the cards are used in. The keys of cards become the list's
 * items, so they have to be unique within a story.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { CardStage } from './CardStage';
import { CollectionCard } from './CollectionCard';
import { ProductCard } from './ProductCard';
import { sampleCollection, sampleProduct } from './sampleRecords';

const meta: Meta<typeof CardStage> = { component: CardStage, parameters: { layout: 'fullscreen' } };
export default meta;

export const Products: StoryObj<typeof CardStage> = {
  args: {
    cards: {
      commission: (
        <ProductCard product={sampleProduct({ commissionType: 'PERCENT', commissionAmount: 7.5 })} isLocked={false} />
      ),
      onSale: <ProductCard product={sampleProduct({ salePrice: 1900, image: null })} isLocked={false} />,
      locked: <ProductCard product={sampleProduct()} isLocked />,
      sensitive: <ProductCard product={sampleProduct({ comoAction: 'WALL' })} isLocked={false} />,
      unsafe: <ProductCard product={sampleProduct({ comoAction: 'BAN' })} isLocked={false} />,
    },
  },
};

/**
 * The untitled and empty collections each trigger their own warning, which disables their
 * visibility switch. The complete one shows the card with the sample's defaults.
 */
export const Collections: StoryObj<typeof CardStage> = {
  args: {
    cards: {
      complete: <CollectionCard collection={sampleCollection()} />,
      untitled: <CollectionCard collection={sampleCollection({ title: null, active: false })} />,
      empty: <CollectionCard collection={sampleCollection({ storeProducts: [] })} />,
    },
  },
};
