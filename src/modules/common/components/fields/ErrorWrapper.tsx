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
  /** Rendered below the field at its right end, such as a character count. */
  trailing?: ReactNode;
};

export function ErrorWrapper({
  children,
  isInvalid,
  invalidMessage,
  invalidMessageComponent,
  isIndented = true,
  trailing,
}: Props) {
  // Without a message the field's border says it, and nothing moves.
  const error = isInvalid && Boolean(invalidMessage || invalidMessageComponent) && (
    <ErrorText text={invalidMessage} component={invalidMessageComponent} containerStyle={isIndented && styles.error} />
  );
  return (
    <View>
      {children}
      {trailing ? (
        <View style={styles.row}>
          {error}
          <View style={styles.trailing}>{trailing}</View>
        </View>
      ) : (
        error
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  error: { marginLeft: Spacing.MD },
  row: { flexDirection: 'row' },
  trailing: { marginLeft: 'auto', paddingTop: Spacing.XS, paddingHorizontal: Spacing.MD },
});
