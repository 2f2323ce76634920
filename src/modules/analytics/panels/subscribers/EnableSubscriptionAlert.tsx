/*
 * Shows an info notice with a link to the subscribe settings, or nothing at all. The settings
 * query decides whether the notice is due, and local state records that it was closed. The
 * callback given to the settings opener runs the query again on return, so the notice goes away
 * once the answer says enabled.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { useGetNotificationsSettingsQuery } from '@/api/generated/operations';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { RichText } from '@/i18n/RichText';
import { Alert, Anchor } from '@/modules/common';
import { useOpenSubscribeSettings } from '@/modules/settings/shared/useOpenSubscribeSettings';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** Shows while nobody can subscribe, until the creator closes it. */
export function EnableSubscriptionAlert() {
  const styles = useThemedStyleSheet(themedStyles);
  const { accountUuid: uuid } = useSelectedAccount();
  // Subscriptions may have been switched on elsewhere since the last response.
  const { data, refetch } = useGetNotificationsSettingsQuery({
    variables: { uuid },
    fetchPolicy: 'cache-and-network',
  });
  const openSettings = useOpenSubscribeSettings({ onReturn: () => void refetch() });
  // Lives in the component only, so a new mount starts undismissed and can show the notice again.
  const [isDismissed, setIsDismissed] = useState(false);

  // Strictly false: while data is undefined, during loading or after a failure, or the settings
  // are null, no notice appears.
  const isOff = data?.getNotificationsSettings?.enabled === false;
  if (!isOff || isDismissed) return null;
  return (
    <Alert
      type="info"
      containerStyle={styles.alert}
      messageComponent={
        <Text style={styles.message}>
          <RichText text="Analytics:subscribers.enableAlert" components={{ 0: <Anchor onPress={openSettings} /> }} />
        </Text>
      }
      onDismissPress={() => setIsDismissed(true)}
    />
  );
}

const themedStyles = ThemedStyleSheet.create({
  alert: { alignItems: 'center' },
  message: { ...ThemedFonts.P2, color: ThemedColors.textOnContainer },
});
