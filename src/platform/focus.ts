import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

/** Phones move a screen reader into a modal view by themselves. */
export function useFocusTrap(_view: RefObject<HostInstance | null>): void {}

export function useInitialFocus(_view: RefObject<HostInstance | null>, _isWanted: boolean): void {}
