import type { Meta, StoryObj } from '@storybook/react-native';
import { CommissionType } from '@/api/generated/enumerations';
import { DragList, ScreenFrame } from '@/modules/common';
import type { ShopProduct } from '@/navigation/routes/shopParameters';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ProductDetails } from './ProductDetails';
import { ProductDetailsLoader } from './ProductDetailsLoader';
import { ProductImage } from './ProductImage';
import { productRowStates, type ProductRowState } from './productRowStates';

const meta: Meta<typeof ProductDetails> = { component: ProductDetails, parameters: { layout: 'fullscreen' } };
export default meta;

const picture =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 10 10"><path fill="#e9c0e9" d="M0 0h10v10H0z"/><circle cx="5" cy="5" r="3" fill="#43523d"/></svg>';

const product: ShopProduct = {
  id: 'mug',
  accountProductId: 'mug',
  catalogInstanceId: null,
  catalogProductId: null,
  details: {
    title: 'Speckled stoneware mug with a handle for two fingers, 350 ml',
    image: `data:image/svg+xml,${encodeURIComponent(picture)}`,
    url: 'https://mugs.example',
    addedStandalone: true,
    price: '32',
    salePrice: null,
    currency: 'USD',
    active: true,
    vendor: 'Kiln & Co',
    commissionType: CommissionType.Percent,
    commissionAmount: 12.5,
    commissionCurrency: 'USD',
    commissionEarned: 4850,
  },
  analytics: { clicks: 1204, views: 8410 },
};

const onSale: ShopProduct = {
  ...product,
  details: {
    ...product.details,
    title: 'Plain bowl',
    image: '',
    salePrice: '24.50',
    commissionType: CommissionType.Fixed,
    commissionAmount: 300,
  },
};

const isSmall = (name: string): name is ProductRowState => name in productRowStates && name !== 'large';
const smallStates = Object.keys(productRowStates).filter(isSmall);
const ignore = () => undefined;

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
