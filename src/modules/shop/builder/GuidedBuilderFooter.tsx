import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/theme/Sizes';
import type { FillShop } from './useFillShop';

/** What the builder gives to each of its steps. */
export type BuilderStepProps = {
  onNext: () => void;
  /** Shows how far the creator has come. */
  progress: ReactNode;
  /** The last step's own, which outlive it: the creator can go back and come again. */
  title: string;
  onChangeTitle: (title: string) => void;
  fillShop: FillShop;
};

type Props = Pick<BuilderStepProps, 'progress'> & { children: ReactNode };

/** The buttons of a step. */
export const GuidedBuilderFooter = ({ progress, children }: Props) => (
  <View style={styles.column}>
    {children}
    {progress}
  </View>
);

const styles = StyleSheet.create({ column: { gap: Spacing.SM } });
