export default function AddNewUgcView() {
  return null;
}
