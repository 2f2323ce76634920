import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/theme/Sizes';
import { Alert } from './Alert';
import { Button } from './Button';

type Props = { description?: string; buttonText?: string; onPressButton?: () => void; testID?: string };

/** Replaces a link setting while a conflicting setting is on. The button turns the conflicting one off. */
export function ModifierConfigOverlay({ description = '', buttonText = '', onPressButton, testID = '' }: Props) {
  return (
    <View style={styles.notice}>
      <Alert message={description} />
      <Button type="primary" fullWidth title={buttonText} testID={testID} onPress={onPressButton} />
    </View>
  );
}

const styles = StyleSheet.create({ notice: { gap: Spacing.L } });
