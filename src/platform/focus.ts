import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

/** No-op: phones move the screen reader's focus into a modal view themselves. */
export function useFocusTrap(_view: RefObject<HostInstance | null>): void {}

export function useInitialFocus(_view: RefObject<HostInstance | null>, _shouldFocus: boolean): void {}
