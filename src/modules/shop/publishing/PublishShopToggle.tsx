type Props = { hideBanner: boolean };

export function PublishShopToggle(_props: Props) {
  return null;
}
