/*
 * Holds the entered URL and connects the input bar, the lookup and the result list. Entering a URL
 * starts the lookup; when it ends, an effect tracks the outcome and puts newly found products into
 * the shared store. Clearing the field drops both the URL and the picked products.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { EventTracking } from '@/eventTracking/EventTracking';
import type { ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Spacing } from '@/theme/Sizes';
import { ProductSelectorStore } from '../../stores/ProductSelectorStore';
import { ShopProductStore } from '../../stores/ShopProductStore';
import { AddProductsFrame } from '../AddProductsFrame';
import { useCloseAddFlow } from '../useCloseAddFlow';
import { AddUrlProductContainer } from './AddUrlProductContainer';
import { ProductInputBar } from './ProductInputBar';
import { useGetExactAndSimilarProducts } from './useGetExactAndSimilarProducts';

/** Finds products by the URL of one, to pick from. */
export default function AddShopProductView({ route }: ScreenProps<typeof RootRoutes.AddShopProduct>) {
  const { addMode } = route.params;
  const close = useCloseAddFlow(addMode);
  const [url, setUrl] = useState<string>();
  const lookup = useGetExactAndSimilarProducts(url);
  // Also true after a failed lookup, so failures are tracked too, with no products.
  const isFinished = Boolean(url) && !lookup.load.isLoading;

  // An effect event sees the latest lookup and URL without being a dependency, so a new lookup
  // object alone does not track the outcome again.
  const onFinish = useEffectEvent(() => {
    const { customProduct, exactProduct, similarProducts = [] } = lookup.products ?? {};
    EventTracking.trackEvent('ScreenInteracted', {
      interactionType: 'productUrlEntered',
      interactionFeatures: {
        eventTitle: 'ProductUrlEntered',
        urlEntered: url,
        exactProduct,
        customProduct,
        similarProducts,
      },
    });
    const { productsMap, setProducts } = ShopProductStore.getState();
    const found = [customProduct, exactProduct, ...similarProducts].filter((product) => product !== undefined);
    // One that was found before may have been edited since.
    setProducts(found.filter(({ id, accountProductId }) => !accountProductId && !productsMap.has(id)));
  });
  // The URL is a dependency because a result may be there at once: `isFinished` then stays true
  // and the change of URL alone must trigger the event.
  useEffect(() => {
    if (isFinished) onFinish();
  }, [url, isFinished]);

  function enter(entered: string) {
    // Setting the same URL again changes no state, so a failed lookup has to be retried
    // explicitly.
    if (entered === url && lookup.load.hasFailed) lookup.load.onRetry();
    setUrl(entered);
  }

  function clear() {
    setUrl(undefined);
    ProductSelectorStore.getState().resetStore();
  }

  return (
    <AddProductsFrame addMode={addMode} url={url} close={close}>
      <View style={{ padding: Spacing.MD, paddingBottom: 0 }}>
        <ProductInputBar isUnsafe={lookup.isUnsafe} onEnter={enter} onClear={clear} />
      </View>
      <View style={{ flex: 1 }}>
        {url !== undefined && <AddUrlProductContainer lookup={lookup} addMode={addMode} />}
      </View>
    </AddProductsFrame>
  );
}
