import { AccessibilityInfo } from 'react-native';

/** Has a screen reader speak what appears out of the user's way. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);
