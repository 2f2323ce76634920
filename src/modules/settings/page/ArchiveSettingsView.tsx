export default function ArchiveSettingsView() {
  return null;
}
