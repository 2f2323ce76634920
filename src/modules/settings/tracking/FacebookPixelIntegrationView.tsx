export default function FacebookPixelIntegrationView() {
  return null;
}
