export default function SupportBannerView() {
  return null;
}
