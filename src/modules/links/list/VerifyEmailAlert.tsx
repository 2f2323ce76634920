import { useState } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useResendVerificationEmailMutation } from '../../../api/generated/operations';
import { Toast } from '../../../core/handles/toast';
import { CrashReporting } from '../../../core/monitoring/CrashReporting';
import { useTranslation } from '../../../i18n/useTranslation';
import { Spacing } from '../../../theme/Sizes';
import { Alert, Anchor } from '../../common/components';

/** A page whose creator hasn't shown that the address is theirs isn't published. */
export function VerifyEmailAlert({ email }: { email: string | null | undefined }) {
  const { t } = useTranslation();
  const [isShown, setIsShown] = useState(true);
  const [resend] = useResendVerificationEmailMutation();
  if (!isShown) return null;

  async function sendAgain() {
    try {
      await resend({ variables: {} });
      Toast.show({ type: 'success', message: t('LinksList:verifyEmail.verificationLinkSent') });
      setIsShown(false);
    } catch (error) {
      CrashReporting.captureError(error);
    }
  }

  return (
    <Animated.View entering={FadeIn.delay(150)} style={style}>
      <Alert
        type="warning"
        title={t('LinksList:verifyEmail.title')}
        message={`${t('LinksList:verifyEmail.message')} ${email ?? ''}`}
        onDismissPress={() => setIsShown(false)}
      >
        <Anchor onPress={() => void sendAgain()}>{t('LinksList:verifyEmail.resend')}</Anchor>
      </Alert>
    </Animated.View>
  );
}

const style = { paddingHorizontal: Spacing.MD, paddingTop: Spacing.MD };
