export default function CommissionSettingsView() {
  return null;
}
