export default function CommerceView() {
  return null;
}
