import type { Meta, StoryObj } from '@storybook/react-native';
import { Text, View } from 'react-native';
import { CommissionType } from '@/api/generated/enumerations';
import { DragList, ScreenFrame } from '@/modules/common';
import type { ShopProduct } from '@/navigation/routes/shopParameters';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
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

const isState = (name: string): name is ProductRowState => name in productRowStates;
const states = Object.keys(productRowStates).filter(isState);

function Rows() {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <ScreenFrame contentContainerStyle={styles.list}>
      {states.map((state) => (
        <View key={state} style={styles.state}>
          <Text style={styles.name}>{state}</Text>
          <DragList
            items={[product, onSale]}
            keyOf={({ details }) => details.title}
            renderItem={({ item }) => (
              <ProductDetails
                product={item}
                productState={state}
                displayCommissionBadge
                onPress={() => undefined}
                onDelete={state === 'reorder' ? () => undefined : undefined}
              />
            )}
            onMove={() => undefined}
          />
        </View>
      ))}
      <Text style={styles.name}>large, already added</Text>
      <ProductImage product={onSale} productState="large" displayCommissionBadge isAlreadyAdded />
      <Text style={styles.name}>loading</Text>
      <ProductDetailsLoader />
    </ScreenFrame>
  );
}

export const EveryState: StoryObj<typeof ProductDetails> = { render: () => <Rows /> };

const themedStyles = ThemedStyleSheet.create({
  list: { gap: 24, padding: 16, backgroundColor: ThemedColors.container },
  state: { gap: 8 },
  name: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
});
