export default function SettingsComingSoonView() {
  return null;
}
