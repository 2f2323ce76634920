/** Offers to earn on a link that was just added. There is nothing to offer yet. */
export const AutoMonetizeDialog = () => null;
