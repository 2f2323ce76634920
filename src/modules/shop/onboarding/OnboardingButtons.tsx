/*
 * Wraps the common Button in two variants for the onboarding pages, a filled orchid one and a
 * transparent one with dimmed black text. Both put their own look after the spread props, so a
 * caller can't override it.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/modules/common';
import { Colors } from '@/theme/Colors';

type Props = Pick<
  ComponentProps<typeof Button>,
  'title' | 'onPress' | 'isLoading' | 'disabled' | 'extraInteractionFeatures'
>;

/** The main button of the shop's onboarding. */
export const OnboardingButtonOrchid = (props: Props) => <Button {...props} fullWidth containerStyles={styles.orchid} />;

/** Its backgrounds are light in both schemes. */
export const OnboardingButtonSecondary = (props: Props) => (
  <Button {...props} fullWidth type="transparent" titleStyles={styles.secondaryTitle} />
);

const styles = StyleSheet.create({
  orchid: { backgroundColor: Colors.Orchid },
  secondaryTitle: { color: Colors.Black, opacity: 0.7 },
});
