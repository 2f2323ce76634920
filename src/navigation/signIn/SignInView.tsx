import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useLocale } from '../../core/locale';
import { useTranslation } from '../../i18n/useTranslation';
import { useWaiting } from '../../modules/common/components/frames/useWaiting';
import { LoadingOverlayStore } from '../../modules/common/components/loaders/LoadingOverlayStore';
import { Wordmark } from '../../modules/common/illustrations/Wordmark';
import { Authentication } from '../../services/authentication/Authentication';
import { useUserContext } from '../../services/user/UserContext';
import { ThemedColors } from '../../theme/ColorTokens';
import { Spacing } from '../../theme/Sizes';
import { Backdrop } from './Backdrop';
import { DotsIndicator } from './DotsIndicator';
import { LoginButton, SignUpButton } from './SignInButtons';
import { UserLoadFailure } from './UserLoadFailure';
import { WelcomeCarousel } from './WelcomeCarousel';
import { welcomeSlidesData } from './welcomeSlidesData';

/** Shows while nobody is signed in, and while the record of whoever is signed in is on its way. */
export function SignInView() {
  const { t } = useTranslation();
  const { locale } = useLocale();
  const { width } = useWindowDimensions();
  const { hasFailedToLoadUser } = useUserContext();
  const scrollX = useSharedValue(0);
  const [slide, setSlide] = useState(0);
  const signUp = useWaiting(() => Authentication.signUp(undefined, locale));
  const login = useWaiting(() => Authentication.login(locale));
  useOverlayWhileUserLoads();

  if (hasFailedToLoadUser) return <UserLoadFailure />;
  return (
    <View style={styles.screen}>
      <Backdrop scrollX={scrollX} width={width} />
      <StatusBar barStyle="light-content" />
      <SafeAreaView style={styles.content}>
        <View style={styles.logo}>
          <Wordmark height={52} color={ThemedColors.textOnLightContainer} />
        </View>
        <WelcomeCarousel scrollX={scrollX} width={width} onSettle={setSlide} />
        <DotsIndicator length={welcomeSlidesData.length} index={slide} />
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

function useOverlayWhileUserLoads(): void {
  const { isLoadingUserData } = useUserContext();
  const { displayLoading, hideLoading } = LoadingOverlayStore.getState();
  useEffect(() => {
    if (isLoadingUserData) displayLoading();
    return hideLoading;
  }, [isLoadingUserData, displayLoading, hideLoading]);
}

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
