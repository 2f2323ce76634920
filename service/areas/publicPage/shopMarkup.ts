import { markup, type Markup } from '../../pages/markup.ts';
import type { Shop, ShopProduct } from '../shop/model.ts';

const priceOf = ({ price, salePrice, currency }: ShopProduct) =>
  ((salePrice ?? price) / 100).toLocaleString('en', { style: 'currency', currency });

const productMarkup = (product: ShopProduct): Markup => markup`
  <a class="product" id="product-${product.id}" href="${product.url}" target="_blank" rel="noopener">
    <img src="${product.image}" alt=""><span>${product.title}</span>${product.priceVisible ? markup`<small>${priceOf(product)}</small>` : null}
  </a>`;

export function shopMarkup(shop: Shop): Markup {
  const shown = (ids: string[]) =>
    ids.flatMap((id) => shop.products.filter((product) => product.id === id && product.active)).map(productMarkup);
  const collections = shop.collections.filter(({ active }) => active);
  const alone = shown(shop.order);
  return markup`
    ${[...shop.posts.filter(({ active }) => active), ...collections].map(
      ({ kind, id, title, productIds }) =>
        markup`<section id="${kind}-${id}"><h2>${title}</h2><div class="grid">${shown(productIds)}</div></section>`,
    )}
    ${alone.length > 0 ? markup`<section><h2>All products</h2><div class="grid">${alone}</div></section>` : null}`;
}
