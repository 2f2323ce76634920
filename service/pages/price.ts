type Priced = { price: number; salePrice: number | null; currency: string };

/** What a product costs now. Amounts are in minor units, or in whole yen. */
export const priceText = ({ price, salePrice, currency }: Priced): string =>
  ((salePrice ?? price) / (currency === 'JPY' ? 1 : 100)).toLocaleString('en', { style: 'currency', currency });
