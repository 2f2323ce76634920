export default function SensitiveMaterial() {
  return null;
}
