export default function ShopView() {
  return null;
}
