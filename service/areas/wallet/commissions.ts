import { accountState } from '../../base/state.ts';
import { between, chance, pick, intBetween } from '../../story/chance.ts';
import { CATALOGUE } from '../catalogue/products.ts';
import { productPicture } from '../catalogue/records.ts';

/** What a creator earned with one sale. Amounts are in cents. */
export type Commission = {
  productId: string;
  description: string;
  listValue: number;
  displayRate: number;
  displayValue: number;
  status: 'PENDING' | 'LOCKED' | 'APPROVED' | 'PAID' | 'RETRACTED';
  imageUrl: string;
  displayDate: string;
  quantity: number;
  type: 'shop' | 'link';
};

const DAY = 24 * 60 * 60 * 1000;
const SALES = 64;

/** Newest first. A sale is pending, then locked until it can't be returned, then approved, then paid out. */
export const commissionsOf = accountState(({ story, id }, world): Commission[] => {
  if (story !== 'potter') return [];
  const now = world.clock.now().getTime();
  return CATALOGUE.slice(0, SALES).map((product, number) => {
    const age = Math.round(number * 3.1 + between(0, 3, 'sold', id, number));
    const quantity = chance('quantity', id, number) < 0.15 ? intBetween(2, 3, 'how many', id, number) : 1;
    const listValue = (product.salePrice ?? product.price) * quantity;
    return {
      productId: `${product.productId}-${number}`,
      description: product.title,
      listValue,
      displayRate: product.commission,
      displayValue: Math.round((listValue * product.commission) / 100),
      status: statusAfter(age, chance('returned', id, number)),
      imageUrl: productPicture(world, product),
      displayDate: new Date(now - age * DAY).toISOString(),
      quantity,
      type: pick(['shop', 'shop', 'link'], 'through', id, number),
    };
  });
});

function statusAfter(days: number, luck: number): Commission['status'] {
  if (days > 10 && luck < 0.06) return 'RETRACTED';
  if (days < 10) return 'PENDING';
  if (days < 30) return 'LOCKED';
  return days < 60 ? 'APPROVED' : 'PAID';
}

export const worthOf = (commissions: readonly Commission[]): number =>
  commissions.reduce((sum, { displayValue }) => sum + displayValue, 0);
