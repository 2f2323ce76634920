export default function OpenSourceLibrariesView() {
  return null;
}
