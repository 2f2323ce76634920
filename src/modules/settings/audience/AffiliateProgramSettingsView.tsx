export default function AffiliateProgramSettingsView() {
  return null;
}
