import { AccessibilityInfo } from 'react-native';

/** Makes the screen reader announce something that appears outside its focus, such as a toast. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);
