/**
 * Constant, so pressables in a browser need their own pressed style.
 */
export const hasRipple = false;
