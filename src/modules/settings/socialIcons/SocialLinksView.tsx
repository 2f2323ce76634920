export default function SocialLinksView() {
  return null;
}
