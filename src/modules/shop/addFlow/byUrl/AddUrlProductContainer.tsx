/*
 * Chooses one of four views for a lookup: an error, a loader, the exact catalogue match, or a
 * scrolling list with the page's own product and similar items. The checks run in that order, and
 * each later one relies on the earlier ones having been ruled out. The lookup itself is made by
 * the parent, which passes its state in.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, SectionFrame } from '@/modules/common';
import { keyboardDismissMode } from '@/platform/keyboard';
import { Spacing } from '@/theme/Sizes';
import { ProductDetailCard } from '../../products/row/ProductDetailCard';
import { ProductDetailsLoader } from '../../products/row/ProductDetailsLoader';
import type { AddMode } from '../../shared/AddMode';
import { useIsAlreadyAdded } from '../useIsAlreadyAdded';
import { ExactProductMatch } from './ExactProductMatch';
import { SimilarProductMatch } from './SimilarProductMatch';
import type { ProductLookup } from './useGetExactAndSimilarProducts';

type Props = { lookup: ProductLookup; addMode: AddMode };

/** What was found for a URL. */
export function AddUrlProductContainer({ lookup: { products, load, isUnsafe }, addMode }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const hasCatalogue = useFlag('mobile_store_enabled');
  const isAlreadyAdded = useIsAlreadyAdded(addMode, 'catalogInstanceId');
  // Kept above the early returns, so the list stays expanded from one URL to the next while this
  // component is mounted.
  const [isExpanded, setIsExpanded] = useState(false);

  // Must come before the check for products, or a failure without products would show the loader.
  // An unsafe URL gets its own title and no general error text.
  if (load.hasFailed) {
    return (
      <SectionFrame
        hasFailed
        errorTitle={isUnsafe ? t('Shop:unsafeUrl.title') : undefined}
        errorText={isUnsafe ? undefined : t('Shop:error.subTitle')}
        onRetry={load.onRetry}
      />
    );
  }
  // No failure and no products means that the result is still awaited.
  if (!products) {
    return (
      <View style={styles.content}>
        <ProductDetailsLoader />
      </View>
    );
  }
  const { customProduct, exactProduct, similarProducts } = products;
  // The key remounts the match when another product is found, so no state carries over. With the
  // flag off, the same result falls through to the list below.
  if (hasCatalogue && exactProduct) {
    return <ExactProductMatch key={exactProduct.id} {...{ exactProduct, customProduct }} />;
  }
  // A missing custom product gives a warning in its place, and similar items can still follow it.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={keyboardDismissMode}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + Spacing.MD }]}
    >
      {customProduct ? (
        <ProductDetailCard productId={customProduct.id} productState="compactAdd" showPrice={false} />
      ) : (
        <Alert type="warning" message={t('Shop:add.product.invalidUrlError')} />
      )}
      {hasCatalogue && (
        <SimilarProductMatch
          products={similarProducts}
          isAlreadyAdded={isAlreadyAdded}
          isExpanded={isExpanded}
          onExpand={() => setIsExpanded(true)}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacing.MD, padding: Spacing.MD } });
