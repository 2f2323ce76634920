export default function CollectionView() {
  return null;
}
