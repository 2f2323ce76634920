export function ShopBottomSheet() {
  return null;
}
