type Props = { isNonMonetizedModal: boolean; onAnswered: () => void };

export function SwitchLinksModal(_props: Props) {
  return null;
}
