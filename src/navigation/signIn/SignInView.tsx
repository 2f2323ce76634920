/*
 * Chooses what to show before the app proper opens: a failure page, a loader or the welcome
 * screen. The welcome screen creates one scroll value and hands it to the carousel, the backdrop
 * and the sign-up button, which keeps their positions and colours together. The buttons start
 * authentication with the current locale.
 */
import { StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useLocale } from '@/core/locale';
import { useTranslation } from '@/i18n/useTranslation';
import { LoadingView, useWaiting, Wordmark } from '@/modules/common';
import { Authentication } from '@/services/authentication/Authentication';
import { useUserContext } from '@/services/user/UserContext';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { Backdrop } from './Backdrop';
import { LoginButton, SignUpButton } from './SignInButtons';
import { UserLoadFailure } from './UserLoadFailure';
import { WelcomeCarousel } from './WelcomeCarousel';

/** Shown while signed out, and after sign-in until the user has loaded. */
export default function SignInView() {
  const { isAuthenticated, hasFailedToLoadUser } = useUserContext();
  // Has to come before the sign-in check: a user can be signed in when loading fails, and would
  // otherwise be left with the loader.
  if (hasFailedToLoadUser) return <UserLoadFailure />;
  // The same loader as the tabs show next, so that the user sees one continuous loading state.
  return isAuthenticated ? <LoadingView loaderType="loadingCorva" /> : <Welcome />;
}

/**
 * A separate component, so that its scroll position and waiting states exist only while it is
 * shown.
 */
function Welcome() {
  const { t } = useTranslation();
  const { locale } = useLocale();
  // Follows rotation and window resizing, and the colour offsets are recalculated from it.
  const { width } = useWindowDimensions();
  const scrollX = useSharedValue(0);
  // Each action has its own waiting state, so only the button that was pressed shows as loading.
  const signUp = useWaiting(() => Authentication.signUp(undefined, locale));
  const login = useWaiting(() => Authentication.login(locale));

  return (
    <View style={styles.screen}>
      <Backdrop scrollX={scrollX} width={width} />
      <StatusBar barStyle="light-content" />
      <SafeAreaView style={styles.content}>
        <View style={styles.logo}>
          <Wordmark height={52} color={ThemedColors.textOnLightContainer} />
        </View>
        <WelcomeCarousel scrollX={scrollX} width={width} />
        <View style={styles.buttons}>
          <SignUpButton
            scrollX={scrollX}
            width={width}
            title={t('signIn:signUp')}
            isLoading={signUp.isWaiting}
            onPress={signUp.run}
          />
          <LoginButton title={t('signIn:login')} isLoading={login.isWaiting} onPress={login.run} />
        </View>
      </SafeAreaView>
    </View>
  );
}

/**
 * The buttons fill a phone's width but stop at 480 on wider screens, where `alignSelf` centres
 * them.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flex: 1 },
  logo: { alignItems: 'center', paddingTop: Spacing.MD },
  buttons: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    paddingHorizontal: Spacing.L,
    paddingBottom: Spacing.SM,
  },
});
