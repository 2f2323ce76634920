import { View } from 'react-native';
import { getProfileUriFromUser } from '@/core/user/User';
import { useUserStore } from '@/core/user/UserStore';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { LinkInBioProfilePreview } from './LinkInBioProfilePreview';
import { ProfileActions } from './ProfileActions';

/** The first tab of the compact layout: a preview of the creator's public page, with actions below it. */
export default function LinkInBioView() {
  const styles = useThemedStyleSheet(themedStyles);
  const url = useUserStore(({ user }) => getProfileUriFromUser(user));
  return (
    <View style={styles.screen}>
      {/* The key remounts the preview on an account switch, so the previous account's page never shows. */}
      <LinkInBioProfilePreview key={url} url={url} />
      <ProfileActions />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, gap: Spacing.SM, padding: Spacing.SM, backgroundColor: ThemedColors.background },
});
