export default function ProductDetailsView() {
  return null;
}
