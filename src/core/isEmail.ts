/**
 * Checks only the shape, without trimming: `a@b` fails for lack of a dot.
 */
export const isEmail = (text: string): boolean => /^[\w.!#$%&'*+/=?^`{|}~-]+@[a-z\d-]+(\.[a-z\d-]+)+$/i.test(text);
