/** Phones know every name that the bottom sheet's text field uses. */
export const mendFocusedField = (): void => {};
