export default function ShareCollectionView() {
  return null;
}
