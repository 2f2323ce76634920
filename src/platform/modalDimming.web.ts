/**
 * Constant in browsers, where no system dims what lies below.
 */
export const dimsBelowModals = false;
