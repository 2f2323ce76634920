export default function GoogleAnalyticsIntegrationView() {
  return null;
}
