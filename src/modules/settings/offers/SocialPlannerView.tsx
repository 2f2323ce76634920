export default function SocialPlannerView() {
  return null;
}
