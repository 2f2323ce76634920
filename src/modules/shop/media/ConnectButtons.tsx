/*
 * Shows a connect button for each platform; a press goes both to the parent and to the store that
 * holds the sign-in sheet's state.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { BrandIcon, Button } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { useSocialAuthDialogStore } from '../stores/SocialAuthDialogStore';
import { platforms, type MediaPlatform } from './platforms';

type Props = { onChoose: (platform: MediaPlatform) => void };

/** For a creator who has connected no account yet. */
export function ConnectButtons({ onChoose }: Props) {
  const { t } = useTranslation();
  // Selects just the setter, so a change of the sheet's state doesn't render the buttons again.
  const connect = useSocialAuthDialogStore(({ setBottomSheetSocialAuth }) => setBottomSheetSocialAuth);
  return (
    <View style={styles.buttons}>
      {platforms.map((platform) => (
        <Button
          key={platform.id}
          type="outline"
          fullWidth
          title={t(platform.addLabel)}
          Icon={() => <BrandIcon brand={platform.brand} />}
          onPress={() => {
            // Moves the parent to this platform before the sign-in starts, so its media is what
            // shows afterwards.
            onChoose(platform);
            connect(platform.connects);
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { gap: Spacing.MD, padding: Spacing.MD } });
