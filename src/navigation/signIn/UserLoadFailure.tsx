import { Text, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTranslation } from '../../i18n/useTranslation';
import { Button } from '../../modules/common/components/Button';
import { useWaiting } from '../../modules/common/components/frames/useWaiting';
import { Illustration } from '../../modules/common/illustrations/Illustration';
import { Authentication } from '../../services/authentication/Authentication';
import { useUserContext } from '../../services/user/UserContext';
import { ThemedColors } from '../../theme/ColorTokens';
import { ThemedFonts } from '../../theme/Fonts';
import { Spacing } from '../../theme/Sizes';
import { StatusBar } from '../../theme/StatusBar';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../theme/ThemedStyleSheet';

/** Somebody is signed in, but their record can't be read. */
export function UserLoadFailure() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { reFetchUser } = useUserContext();
  const again = useWaiting(reFetchUser);
  const logout = useWaiting(() => Authentication.logout({ cancellable: true }));
  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <Animated.View entering={FadeInDown} style={styles.content}>
        <Illustration name="unplugged" width={260} />
        <Text accessibilityRole="header" style={styles.title}>
          {t('LinksList:error.title')}
        </Text>
        <Text style={styles.message}>{t('Analytics:chart.error.tryAgain')}</Text>
      </Animated.View>
      <View style={styles.buttons}>
        <Button
          fullWidth
          testID="load-user-again"
          title={t('LinksList:error.buttonText')}
          isLoading={again.isWaiting}
          onPress={again.run}
        />
        <Button fullWidth type="transparent" testID="logout-button" title={t('Global:logout')} onPress={logout.run} />
      </View>
    </SafeAreaView>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: Spacing.L },
  title: { ...ThemedFonts.SubH0, lineHeight: 30, marginTop: Spacing.LG, textAlign: 'center' },
  message: { ...ThemedFonts.P1, marginTop: Spacing.MD, color: ThemedColors.textSecondary, textAlign: 'center' },
  buttons: { gap: Spacing.SM, padding: Spacing.L },
});
