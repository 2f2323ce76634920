type Props = { onlyShowWallet?: boolean };

/** The shop's buttons in a tab's header. They come with the wallet and the shop's settings. */
export const ShopHeaderButtons = (_: Props) => null;
