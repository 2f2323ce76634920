import { AndroidHaptics, impactAsync, ImpactFeedbackStyle, performAndroidHapticsAsync } from 'expo-haptics';
import { platform } from './device';

const { Light, Medium, Heavy } = ImpactFeedbackStyle;
const strengths = {
  light: { ios: Light, android: AndroidHaptics.Keyboard_Tap },
  medium: { ios: Medium, android: AndroidHaptics.Context_Click },
  heavy: { ios: Heavy, android: AndroidHaptics.Long_Press },
};

export type HapticStrength = keyof typeof strengths;

/** A tap that is felt. Android's kinds heed the system's setting for touch feedback. */
export function vibrate(strength: HapticStrength): void {
  const { ios, android } = strengths[strength];
  // A device that can't vibrate needs no report.
  (platform === 'ios' ? impactAsync(ios) : performAndroidHapticsAsync(android)).catch(() => undefined);
}
