export function ShopItems() {
  return null;
}
