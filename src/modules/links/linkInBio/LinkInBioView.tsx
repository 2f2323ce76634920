import { View } from 'react-native';
import { getProfileUriFromUser } from '@/core/user/User';
import { useUserStore } from '@/core/user/UserStore';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { LinkInBioProfilePreview } from './LinkInBioProfilePreview';
import { ProfileActions } from './ProfileActions';

/** The first tab of the compact layout: the creator's page as visitors see it, and what can be done with it. */
export default function LinkInBioView() {
  const styles = useThemedStyleSheet(themedStyles);
  const address = useUserStore(({ user }) => getProfileUriFromUser(user));
  return (
    <View style={styles.screen}>
      {/* Another account's page begins anew: nothing of the former one stays in sight. */}
      <LinkInBioProfilePreview key={address} address={address} />
      <ProfileActions />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, gap: Spacing.SM, padding: Spacing.SM, backgroundColor: ThemedColors.background },
});
