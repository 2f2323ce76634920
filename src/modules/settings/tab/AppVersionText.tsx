/*
 * Shows the app's version and build and, once it is known, the label of the running update on a
 * second line.
 */
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { runningUpdateLabel } from '@/platform/appUpdates';
import { app } from '@/platform/device';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** What support asks for. In English everywhere, as support reads it. */
export function AppVersionText() {
  const styles = useThemedStyleSheet(themedStyles);
  const [update, setUpdate] = useState<string>();
  // `void` keeps the promise from being returned to React, which expects a cleanup function or
  // nothing. A failed lookup leaves the state undefined, and the second line stays away.
  useEffect(() => void runningUpdateLabel().then(setUpdate, () => undefined), []);
  return (
    <Text style={styles.version}>
      {`Corvessa Creator v${app.version} (${app.build})`}
      {update && `\nUpdate ${update}`}
    </Text>
  );
}

const themedStyles = ThemedStyleSheet.create({
  version: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary, textAlign: 'center', marginTop: Spacing.MD },
});
