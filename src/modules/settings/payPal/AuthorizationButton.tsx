import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Button } from 'react-native';
import type { RootParameters } from '@/navigation/routes/RootParameters';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Linking } from '@/services/Linking';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { createState, referralUrl } from './referral';

type Props = {
  title: string;
  baseOauthUrl: string;
  authorizeSuccess?: () => void;
  authorizeFail?: () => void;
};

/** Sends the creator to a payment service, whose answer comes back as this screen's route params. */
export function AuthorizationButton({ title, baseOauthUrl, authorizeSuccess, authorizeFail }: Props) {
  const { params } = useRoute<RouteProp<RootParameters, typeof RootRoutes.CommerceIntegrations>>();
  const { code, error, state } = params ?? {};
  const scheme = useColorScheme();
  const sentState = useRef<string>(undefined);

  useEffect(() => {
    // Anybody can write a link to this screen, but only the service knows what was sent.
    if (!state || state !== sentState.current) return;
    if (code) authorizeSuccess?.();
    else if (error) authorizeFail?.();
  }, [code, error, state, authorizeSuccess, authorizeFail]);

  function authorize() {
    sentState.current = createState();
    Linking.openURL(referralUrl(baseOauthUrl, sentState.current));
  }

  return <Button title={title} color={getColor(ThemedColors.primary, scheme)} onPress={authorize} />;
}
