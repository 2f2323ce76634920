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
};

export function ErrorWrapper({ children, isInvalid, invalidMessage, invalidMessageComponent }: Props) {
  return (
    <View>
      {children}
      {isInvalid && (
        <ErrorText text={invalidMessage} component={invalidMessageComponent} containerStyle={styles.error} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ error: { marginLeft: Spacing.MD } });
