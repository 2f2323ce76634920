import { useFocusEffect } from '@react-navigation/native';
import { View } from 'react-native';
import { ActivityIndicator } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { AppIntroduction } from './AppIntroduction';

const goOn = () => void AppIntroduction.goToNextStep();

/** Leads to the first question that is due; whoever goes back from a question has skipped it. */
export function AppIntroductionLandingScreen() {
  const styles = useThemedStyleSheet(themedStyles);
  useFocusEffect(goOn);
  return (
    <View style={styles.screen}>
      <ActivityIndicator />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: ThemedColors.background },
});
