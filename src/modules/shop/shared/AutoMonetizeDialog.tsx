/** Placeholder for the dialog that offers to monetize a newly added link. */
export const AutoMonetizeDialog = () => null;
