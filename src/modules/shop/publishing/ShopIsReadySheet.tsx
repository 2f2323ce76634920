type Props = { onDismiss: () => void };

export function ShopIsReadySheet(_props: Props) {
  return null;
}
