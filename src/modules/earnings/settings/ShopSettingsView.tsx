export default function ShopSettingsView() {
  return null;
}
