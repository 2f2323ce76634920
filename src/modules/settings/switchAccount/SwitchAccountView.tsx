export default function SwitchAccountView() {
  return null;
}
