import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/theme/Sizes';
import { ErrorText } from './ErrorText';

type Props = {
  /** The field. */
  children?: ReactNode;
  isInvalid?: boolean;
  invalidMessage?: string;
  invalidMessageComponent?: ReactNode;
  /** The message lines up with the text inside a field. False for controls without a box. */
  isIndented?: boolean;
};

export function ErrorWrapper({
  children,
  isInvalid,
  invalidMessage,
  invalidMessageComponent,
  isIndented = true,
}: Props) {
  return (
    <View>
      {children}
      {isInvalid && (
        <ErrorText
          text={invalidMessage}
          component={invalidMessageComponent}
          containerStyle={isIndented && styles.error}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ error: { marginLeft: Spacing.MD } });
