import { Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useCreateAccountMutation } from '../../api/generated/operations';
import { Toast } from '../../core/handles/toast';
import { UserStore } from '../../core/user/UserStore';
import { useTranslation } from '../../i18n/useTranslation';
import { useOnboardingContext } from '../../services/user/OnboardingContext';
import { useUserContext } from '../../services/user/UserContext';
import { ThemedColors } from '../../theme/ColorTokens';
import { ThemedFonts } from '../../theme/Fonts';
import { Spacing } from '../../theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../theme/ThemedStyleSheet';
import { Button } from '../common/components/Button';
import { Illustration } from '../common/illustrations/Illustration';

/** Gives a new creator an account without further questions. */
export default function OnboardingStart() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { start, isStarting } = useStart();
  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.content}>
        <Illustration name="party" width={260} />
        <Text accessibilityRole="header" style={styles.title}>
          {t('onboarding:title')}
        </Text>
      </View>
      <Button
        fullWidth
        testID="continue-button"
        title={t('onboarding:continueButton')}
        isLoading={isStarting}
        disabled={isStarting}
        onPress={() => void start()}
      />
    </SafeAreaView>
  );
}

function useStart() {
  const { t } = useTranslation();
  const user = UserStore((state) => state.user);
  const { reFetchUser } = useUserContext();
  const { finishOnboarding } = useOnboardingContext();
  const [createAccount, { loading: isStarting }] = useCreateAccountMutation({
    onError: () =>
      Toast.show({
        type: 'error',
        title: t('onboarding:error.accountCreationFailedTitle'),
        message: t('onboarding:error.accountCreationFailedMessage'),
      }),
  });

  async function start() {
    const account = {
      email: user?.email ?? '',
      username: user?.username ?? '',
      verticals: ['creative', ''],
      verticalsVersion: 2,
      verticalsOther: '',
    };
    const { data } = await createAccount({ variables: { account } });
    if (!data) return;
    await reFetchUser();
    finishOnboarding();
  }

  return { start, isStarting };
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, padding: Spacing.L, backgroundColor: ThemedColors.container },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.L },
  title: { ...ThemedFonts.H0, textAlign: 'center' },
});
