/*
 * Edits the pixel's id and verifies it with an access token. The id goes through `useTextField`,
 * which validates and saves it, while the token lives only in this component's state until it is
 * sent. Verifying runs in a fixed order: submit the id, send id and token together, then ask
 * whether the token is valid. Only a positive answer shows success and closes the screen.
 */
import { useState } from 'react';
import { Keyboard, Text, View } from 'react-native';
import { Toast } from '@/core/handles/toast';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import {
  Button,
  ClipboardButton,
  FloatingInput,
  QueryScreen,
  useCloseScreen,
  useTextField,
  withLoadingOverlay,
  type RefreshableLoad,
} from '@/modules/common';
import { watchAccount } from '@/services/graphql/watchAccount';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { useSettings } from '../page/useSettings';
import { validateTracking } from './trackingValues';
import { usePixelCheck } from './usePixelCheck';

/**
 * The type of `mutateAccount` is taken from the hook that supplies it, so the two cannot drift
 * apart.
 */
type Props = { pixelId: string; load: RefreshableLoad } & Pick<ReturnType<typeof useSettings>, 'mutateAccount'>;

/** The pixel's id saves itself. Its access token is sent on "Verify", and kept only by the service. */
export function FacebookPixelForm({ pixelId, load, mutateAccount }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const close = useCloseScreen();
  // Checks the saved id, not the one being typed. That is why the tick also asks that the field
  // still equals `pixelId`.
  const { isTokenValid, check } = usePixelCheck(pixelId);
  const [token, setToken] = useState('');
  const [isRejected, setIsRejected] = useState(false);

  // Takes the message first and returns the handler, so that saving the id and sending the token
  // can share it but show different texts.
  const reportFailure = (message: TextKey) => (error: unknown) => {
    CrashReporting.captureError(error);
    Toast.show({ type: 'error', message: t(message), timeToDismiss: 5000 });
  };
  // An empty field passes validation and is saved as such, which is how a pixel is removed. Other
  // text has to pass the check for `facebookPixelId`.
  const { field, paste, submit } = useTextField({
    saved: pixelId,
    save: (text) =>
      mutateAccount(
        { facebook_pixel_id: text },
        { onFailed: reportFailure('Settings:analyticsIntegrations.facebookSettings.error4') },
      ),
    validate: (text) => (text ? validateTracking('facebookPixelId', text) : undefined),
    hasOwnQueue: true,
  });
  // Follows the field and not the saved id, so the token can be entered as soon as an id is typed.
  const hasPixel = field.value !== '';

  // The rejection was about the previous token, so any edit or paste clears it.
  function enterToken(text: string) {
    setToken(text);
    setIsRejected(false);
  }

  async function verify() {
    // Started before the first wait, so that a change of account during the submit or the request
    // is noticed.
    const isAccountLeft = watchAccount();
    Keyboard.dismiss();
    // The token is not sent unless the id went through.
    if (!(await submit())) return;
    // The id is sent again along with the token, so that both arrive in one request.
    const { data } = await mutateAccount(
      { facebook_pixel_id: field.value },
      { pixelToken: token, onFailed: reportFailure('Settings:analyticsIntegrations.facebookSettings.error2') },
    );
    // The answer belongs to an account that is no longer selected, so no check, message or closing
    // follows.
    if (isAccountLeft()) return;
    // A lost response can still have connected the pixel, which the tick then shows.
    if (!data) return void check(field.value).catch(() => undefined);
    // There are three ends: an invalid token marks its field, a valid one closes the screen, and a
    // check that throws leaves the form open with the token still in it, ready for another try.
    try {
      if (!(await check(field.value))) return setIsRejected(true);
      Toast.show({ type: 'success', title: t('Settings:analyticsIntegrations.facebookSettings.successMessage') });
      close();
    } catch {
      // The check itself failed, which says nothing about the token, so the field is not marked as
      // rejected.
      defaultErrorHandler();
    }
  }

  return (
    <QueryScreen
      load={load}
      hasFooterDivider
      footer={
        <Button
          fullWidth
          title={t('Settings:analyticsIntegrations.facebookSettings.verify')}
          disabled={!hasPixel || token === ''}
          onPress={() => void withLoadingOverlay(verify)}
        />
      }
    >
      <View style={styles.group}>
        <Text role="heading" style={styles.title}>
          {t('Settings:analyticsIntegrations.facebookSettings.pixelIdInput.header')}
        </Text>
        <View>
          <FloatingInput
            {...field}
            label={t('Settings:analyticsIntegrations.facebookSettings.pixelIdInput.label')}
            placeholder={t('Settings:analyticsIntegrations.facebookSettings.pixelIdInput.placeholder')}
            autoCapitalize="none"
            keyboardType="numeric"
            hasTick={isTokenValid && field.value === pixelId}
          />
          <ClipboardButton buttonType="link" onFetchCopiedText={paste} />
        </View>
      </View>
      <View style={styles.group}>
        <Text role="heading" style={[styles.title, !hasPixel && styles.inactive]}>
          {t('Settings:analyticsIntegrations.facebookSettings.accessTokenInput.header')}
        </Text>
        <View>
          <FloatingInput
            value={token}
            onChange={enterToken}
            label={t('Settings:analyticsIntegrations.facebookSettings.accessTokenInput.label')}
            placeholder={t('Settings:analyticsIntegrations.facebookSettings.accessTokenInput.placeholder')}
            autoCapitalize="none"
            isEditable={hasPixel}
            isInvalid={isRejected}
            invalidMessage={t('Settings:analyticsIntegrations.facebookSettings.error1')}
          />
          {hasPixel && <ClipboardButton buttonType="link" onFetchCopiedText={(text) => enterToken(text.trim())} />}
        </View>
      </View>
    </QueryScreen>
  );
}

const themedStyles = ThemedStyleSheet.create({
  group: { gap: Spacing.SMD },
  title: ThemedFonts.SubH2,
  inactive: { color: ThemedColors.textSecondary },
});
