import type { HostInstance } from 'react-native';

/** Browsers scroll the focused field into view themselves. */
export const fieldToReveal = (): HostInstance | undefined => undefined;

/** For a scroll view behind a footer, which would otherwise cover the focused field. */
export const aboveFooter = (footerHeight: number) => ({ scrollPaddingBottom: footerHeight });

/** For a view that clips its content: browsers scroll one with `overflow: hidden` too, and nothing scrolls it back. */
export const neverScrolled = { overflowX: 'clip', overflowY: 'clip' };
