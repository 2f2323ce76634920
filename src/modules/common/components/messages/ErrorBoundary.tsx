/*
 * Replaces its children with an error screen when one of them throws while rendering. A single
 * flag in the state decides between the two: React sets it through the static method, and the
 * screen's button clears it. The boundary is a class because React has no hook for catching
 * errors, while the screen is a function component so that it can use the theme and translation
 * hooks.
 */
import { Component, type ReactNode } from 'react';
import Animated, { FadeInUp } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Illustration } from '../../illustrations/Illustration';
import { FullScreenError } from './FullScreenError';

type State = { didCaptureError: boolean };

/** Catches render errors so they don't crash the app. Restarting remounts the children. */
export class ErrorBoundary extends Component<{ children?: ReactNode }, State> {
  override state: State = { didCaptureError: false };

  /**
   * React calls this while rendering, so it must have no side effects. Reporting waits for
   * componentDidCatch, which runs once the error screen is committed.
   */
  static getDerivedStateFromError(): State {
    return { didCaptureError: true };
  }

  override componentDidCatch(error: unknown) {
    CrashReporting.captureError(error);
  }

  /**
   * An arrow property keeps `this` bound when the method is passed on as a prop. The children were
   * unmounted with the error, so they start with fresh state, and if they throw again, the error
   * screen returns.
   */
  resetError = () => this.setState({ didCaptureError: false });

  override render() {
    return this.state.didCaptureError ? <AppError onRestart={this.resetError} /> : this.props.children;
  }
}

/**
 * If this screen fails while it replaces the children, React passes the error to the next boundary
 * above, so it should depend on as little as possible.
 */
function AppError({ onRestart }: { onRestart: () => void }) {
  const styles = useThemedStyleSheet(themedStyles);
  const { t } = useTranslation();
  return (
    <SafeAreaView style={styles.screen}>
      <Animated.View entering={FadeInUp.springify()} style={styles.content}>
        <FullScreenError
          title={t('Global:error.title')}
          subTitle={t('AppErrorBoundary:caption')}
          buttonText={t('AppErrorBoundary:restartAppButtonTitle')}
          buttonTestID="restart-app-button"
          onButtonPress={onRestart}
          picture={<Illustration name="unplugged" />}
        />
      </Animated.View>
    </SafeAreaView>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  content: { flex: 1, paddingHorizontal: Spacing.LG, paddingVertical: Spacing.L },
});
