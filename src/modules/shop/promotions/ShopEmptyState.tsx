export function ShopEmptyState() {
  return null;
}
