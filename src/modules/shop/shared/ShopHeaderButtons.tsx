import type { ComponentType } from 'react';

/** The shop's buttons in a tab's header. They come with the wallet and the shop's settings. */
export const ShopHeaderButtons: ComponentType<{ onlyShowWallet?: boolean }> = () => null;
