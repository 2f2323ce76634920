/*
 * Renders a shop's storefront: first its posts, then its collections, then the products that stand
 * alone. Each part lists product ids, which one helper turns into cards.
 */
import { markup, type Markup } from '../../pages/markup.ts';
import { priceText } from '../../pages/price.ts';
import { moderationCode } from '../catalogue/products.ts';
import type { Shop, ShopProduct } from '../shop/model.ts';

const productMarkup = (product: ShopProduct): Markup => markup`
  <a class="product" id="product-${product.id}" href="${product.url}" target="_blank" rel="noopener">
    ${product.image ? markup`<img src="${product.image}" alt="">` : null}<span>${product.title}</span>${product.priceVisible ? markup`<small>${priceText(product)}</small>` : null}
  </a>`;

/**
 * The address is checked at every rendering, and only the code BAN hides a product; other codes
 * leave it visible.
 */
const isShown = ({ active, url }: ShopProduct) => active && moderationCode(url) !== 'BAN';

export function shopMarkup(shop: Shop): Markup {
  // Going through the ids rather than the products keeps the list's own order, and an id without a
  // visible product adds nothing.
  const shown = (ids: string[]) =>
    ids.flatMap((id) => shop.products.filter((product) => product.id === id && isShown(product))).map(productMarkup);
  const groups = [...shop.posts, ...shop.collections].filter(
    ({ active, productIds }) => active && productIds.length > 0,
  );
  const alone = shown(shop.order);
  return markup`
    ${groups.map(
      ({ kind, id, title, productIds }) =>
        markup`<section id="${kind}-${id}">${title ? markup`<h2>${title}</h2>` : null}<div class="grid">${shown(productIds)}</div></section>`,
    )}
    ${alone.length > 0 ? markup`<section><h2>All products</h2><div class="grid">${alone}</div></section>` : null}`;
}
