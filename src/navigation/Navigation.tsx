import { useEffect, useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { useLocale } from '../core/locale';
import { useTranslation } from '../i18n/useTranslation';
import { Authentication } from '../services/authentication/Authentication';

export function Navigation() {
  const [isSignedIn, setIsSignedIn] = useState(Authentication.isAuthenticated);
  useEffect(() => Authentication.onAuthStateChange(setIsSignedIn), []);
  const { locale } = useLocale();
  const { t } = useTranslation();
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Pressable
        accessibilityRole="button"
        onPress={() => void (isSignedIn ? Authentication.logout({ cancellable: true }) : Authentication.login(locale))}
      >
        <Text>{isSignedIn ? t('Global:logout') : t('signIn:login')}</Text>
      </Pressable>
    </View>
  );
}
