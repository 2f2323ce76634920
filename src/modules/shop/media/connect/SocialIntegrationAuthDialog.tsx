export function SocialIntegrationAuthDialog() {
  return null;
}
