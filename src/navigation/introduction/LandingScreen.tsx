import { useFocusEffect } from '@react-navigation/native';
import { View } from 'react-native';
import { ActivityIndicator } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { AppIntroduction } from './AppIntroduction';

const goToNextStep = () => void AppIntroduction.goToNextStep();

/** Forwards to the next prompt that is due on every focus, so going back from a prompt skips it. */
export function AppIntroductionLandingScreen() {
  const styles = useThemedStyleSheet(themedStyles);
  useFocusEffect(goToNextStep);
  return (
    <View style={styles.screen}>
      <ActivityIndicator />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: ThemedColors.background },
});
