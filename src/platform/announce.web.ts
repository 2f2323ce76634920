/** No-op: browsers announce elements with `role="alert"` themselves. */
export const announce = (_text: string): void => {};
