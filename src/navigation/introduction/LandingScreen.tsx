import { useEffect } from 'react';
import { View } from 'react-native';
import { ActivityIndicator } from '../../modules/common/components/ActivityIndicator';
import { ThemedColors } from '../../theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../theme/ThemedStyleSheet';
import { AppIntroduction } from './AppIntroduction';

export function AppIntroductionLandingScreen() {
  const styles = useThemedStyleSheet(themedStyles);
  useEffect(() => void AppIntroduction.goToNextStep(), []);
  return (
    <View style={styles.screen}>
      <ActivityIndicator />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: ThemedColors.background },
});
