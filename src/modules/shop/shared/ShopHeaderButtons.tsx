import type { ComponentType } from 'react';

/** Placeholder for the shop's header buttons, until the wallet and shop settings screens exist. */
export const ShopHeaderButtons: ComponentType<{ onlyShowWallet?: boolean }> = () => null;
