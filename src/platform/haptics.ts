import { AndroidHaptics, impactAsync, ImpactFeedbackStyle, performAndroidHapticsAsync } from 'expo-haptics';
import { platform } from './device';

const { Light, Medium, Heavy } = ImpactFeedbackStyle;
const strengths = {
  light: { ios: Light, android: AndroidHaptics.Keyboard_Tap },
  medium: { ios: Medium, android: AndroidHaptics.Context_Click },
  heavy: { ios: Heavy, android: AndroidHaptics.Long_Press },
};

export type HapticStrength = keyof typeof strengths;

/** Plays haptic feedback. The Android constants respect the system's touch feedback setting. */
export function vibrate(strength: HapticStrength): void {
  const { ios, android } = strengths[strength];
  // Devices without haptics reject, which isn't worth reporting.
  (platform === 'ios' ? impactAsync(ios) : performAndroidHapticsAsync(android)).catch(() => undefined);
}
