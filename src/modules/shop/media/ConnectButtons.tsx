import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { BrandIcon, Button } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { useSocialAuthDialogStore } from '../stores/SocialAuthDialogStore';
import { platforms } from './platforms';

/** For a creator who has connected no account yet. */
export function ConnectButtons() {
  const { t } = useTranslation();
  const connect = useSocialAuthDialogStore(({ setBottomSheetSocialAuth }) => setBottomSheetSocialAuth);
  return (
    <View style={styles.buttons}>
      {platforms.map(({ id, brand, addLabel, connects }) => (
        <Button
          key={id}
          type="outline"
          fullWidth
          title={t(addLabel)}
          Icon={() => <BrandIcon brand={brand} />}
          onPress={() => connect(connects)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { gap: Spacing.MD, padding: Spacing.MD } });
