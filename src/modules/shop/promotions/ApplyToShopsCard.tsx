export function ApplyToShopsCard() {
  return null;
}
