/** Browsers speak by themselves whatever appears with the role of an alert. */
export const announce = (_text: string): void => {};
