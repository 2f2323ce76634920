import type { HostInstance } from 'react-native';

/** Browsers scroll the focused field into view themselves. */
export const fieldToReveal = (): HostInstance | undefined => undefined;
