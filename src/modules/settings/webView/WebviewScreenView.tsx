export default function WebviewScreenView() {
  return null;
}
