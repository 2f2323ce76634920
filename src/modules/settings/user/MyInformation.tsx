export default function MyInformation() {
  return null;
}
