import { useState } from 'react';
import { parseAmount } from '@/core/money';
import { useTranslation } from '@/i18n/useTranslation';
import { useForm } from '@/modules/common';
import type { ShopProduct } from '../../shared/ShopProduct';
import { ShopProductStore } from '../../stores/ShopProductStore';
import { useProductChanges } from '../useProductChanges';
import { isAmountText, settlePrice, toDetails, toFormValues, toServiceChanges } from './productFields';

/** Edits a product. One of the creator's own is saved on the service, any other only until it is added. */
export function useProductForm(product: ShopProduct) {
  const { t } = useTranslation();
  const { editProduct } = useProductChanges();
  const [typedPrice, setTypedPrice] = useState<string>();

  const form = useForm({
    saved: toFormValues(product.details),
    async save(values, changes) {
      if (product.accountProductId) {
        // It shows at once, and a refusal reports itself. So the screen needn't wait.
        void editProduct(product.accountProductId, toServiceChanges(changes, values));
      } else {
        const details = { ...product.details, ...toDetails(changes, values) };
        ShopProductStore.getState().setProducts([{ ...product, details }]);
      }
      return true;
    },
  });
  const { price, currency } = form.values;
  const isPriceUnclear = Boolean(typedPrice) && parseAmount(typedPrice ?? '') === null;

  function settle() {
    if (isPriceUnclear) return;
    if (typedPrice !== undefined) form.set('price', settlePrice(typedPrice, price, currency));
    setTypedPrice(undefined);
  }

  return {
    values: form.values,
    title: form.text('title'),
    price: {
      // Only shown without its cents in yen, so that they are back if that was the wrong currency.
      value: typedPrice ?? settlePrice(price, price, currency),
      onChange: (text: string) => (isAmountText(text) || parseAmount(text) !== null) && setTypedPrice(text),
      onBlur: settle,
      isInvalid: isPriceUnclear,
      invalidMessage: t('Shop:product.unclearPrice'),
    },
    setImage: (url: string) => form.set('image', url),
    setCurrency: (code: string) => form.set('currency', code),
    /** Resolves to whether the editor can close. On phones the press that calls this doesn't blur the price. */
    async submit() {
      if (isPriceUnclear) return false;
      settle();
      return form.submit();
    },
  };
}
