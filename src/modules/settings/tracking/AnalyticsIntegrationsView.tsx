export default function AnalyticsIntegrationsView() {
  return null;
}
