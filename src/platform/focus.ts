import type { RefObject } from 'react';
import type { BlurEvent, FocusEvent, HostInstance } from 'react-native';

/** No-op: phones move the screen reader's focus into a modal view themselves. */
export function useFocusTrap(_view: RefObject<HostInstance | null>): void {}

export function useInitialFocus(_view: RefObject<HostInstance | null>, _shouldFocus: boolean): void {}

/** Whether a blur means that the user has left the field. On a phone it always does: pressing a button keeps the focus. */
export const hasLeftField = (_event: BlurEvent): boolean => true;

/** Whether the user moved the focus with a keyboard. A touch moves none on phones. */
export const isKeyboardFocus = (_event: FocusEvent): boolean => true;
