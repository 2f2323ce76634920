/*
 * Shows product rows in Storybook, in two stories. `Small` goes through the states of
 * `productRowStates` except `large`, inside a `DragList`, and ends with the loading placeholder.
 * `Large` shows the stacked row and, below it, a picture on its own with its "already added"
 * strip. Both stories have their own `render`, which ignores Storybook's args.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { CommissionType } from '@/api/generated/enumerations';
import { DragList, ScreenFrame } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { sampleShopProduct } from '../../cards/sampleRecords';
import { ProductDetails } from './ProductDetails';
import { ProductDetailsLoader } from './ProductDetailsLoader';
import { ProductImage } from './ProductImage';
import { productRowStates, type ProductRowState } from './productRowStates';

const meta: Meta<typeof ProductDetails> = { component: ProductDetails, parameters: { layout: 'fullscreen' } };
export default meta;

/**
 * The title is long enough to test the limit of one or two lines. `commissionAmount` is a
 * percentage here, while `commissionEarned` is in cents: 4850 stands for 48.50.
 */
const product = sampleShopProduct({
  title: 'Speckled stoneware mug with a handle for two fingers, 350 ml',
  vendorDisplayName: 'Kiln & Co',
  commissionType: CommissionType.Percent,
  commissionAmount: 12.5,
  commissionEarned: 4850,
});

/**
 * The opposite case: a short title, no picture and a sale. With a fixed commission the amount is
 * in cents, so 300 is shown as $3.00.
 */
const onSale = sampleShopProduct({
  title: 'Plain bowl',
  image: null,
  salePrice: 1950,
  commissionType: CommissionType.Fixed,
  commissionAmount: 300,
  commissionCurrency: 'USD',
});

/**
 * The type guard lets `filter` turn the `string[]` of `Object.keys` into `ProductRowState[]`. A
 * state added to the table therefore appears in the story by itself.
 */
const isSmall = (name: string): name is ProductRowState => name in productRowStates && name !== 'large';
const smallStates = Object.keys(productRowStates).filter(isSmall);
const ignore = () => undefined;

/**
 * The list is there for the `default` row, whose grip needs it. Moves are ignored, so the items
 * keep the order of the table.
 */
function SmallRows() {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <ScreenFrame style={styles.screen} contentContainerStyle={styles.content}>
      <DragList
        items={smallStates}
        keyOf={(state) => state}
        renderItem={({ item: state }) => (
          <ProductDetails
            product={state === 'added' || state === 'compact' ? onSale : product}
            productState={state}
            displayCommissionBadge
            onPress={ignore}
            onDelete={state === 'reorder' ? ignore : undefined}
          />
        )}
        onMove={ignore}
      />
      <ProductDetailsLoader />
    </ScreenFrame>
  );
}

function LargeRows() {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <ScreenFrame style={styles.screen} contentContainerStyle={styles.content}>
      <ProductDetails product={product} productState="large" displayCommissionBadge />
      <ProductImage product={onSale} productState="large" isAlreadyAdded />
    </ScreenFrame>
  );
}

type Story = StoryObj<typeof ProductDetails>;

export const Small: Story = { render: () => <SmallRows /> };
export const Large: Story = { render: () => <LargeRows /> };

const themedStyles = ThemedStyleSheet.create({
  screen: { backgroundColor: ThemedColors.container },
  content: { gap: Spacing.SM, padding: Spacing.MD },
});
