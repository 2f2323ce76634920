/*
 * Shows a warning with the user's address and a link that requests the verification e-mail again.
 * Its visibility is local state: a successful request or a dismissal hides it, while a failed
 * request leaves it up for another try. Nothing stores the dismissal, so a new mount shows the
 * alert again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useResendVerificationEmailMutation } from '@/api/generated/operations';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, Anchor, Toast, useWaiting } from '@/modules/common';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';

/** The page isn't published until its creator has verified their e-mail address. */
export function VerifyEmailAlert({ email }: { email: string | null | undefined }) {
  const { t } = useTranslation();
  const [isShown, setIsShown] = useState(true);
  const [resend] = useResendVerificationEmailMutation();
  const { run: sendAgain } = useWaiting(async () => {
    try {
      // A rejection jumps to the `catch`, past both the success toast and the hiding.
      await resend({ variables: {} });
      Toast.show({ type: 'success', message: t('LinksList:verifyEmail.verificationLinkSent') });
      setIsShown(false);
    } catch (error) {
      // The error ends here: it's reported and shown as a toast, and `sendAgain` doesn't reject
      // because of it.
      CrashReporting.captureError(error);
      defaultErrorHandler();
    }
  });
  // Must stay below the hooks, which React needs to run on each render, even when the alert is
  // hidden.
  if (!isShown) return null;

  return (
    <Animated.View entering={FadeIn.delay(150)} style={styles.area}>
      <Alert
        type="warning"
        containerStyle={styles.box}
        title={t('LinksList:verifyEmail.title')}
        message={`${t('LinksList:verifyEmail.message')} ${email ?? ''}`}
        onDismissPress={() => setIsShown(false)}
      >
        <Anchor standalone onPress={sendAgain}>
          {t('LinksList:verifyEmail.resend')}
        </Anchor>
      </Alert>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { paddingHorizontal: Spacing.MD, paddingVertical: Spacing.SM },
  box: { borderRadius: BorderRadiuses.MML },
});
