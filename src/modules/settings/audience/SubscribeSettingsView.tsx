export default function SubscribeSettingsView() {
  return null;
}
