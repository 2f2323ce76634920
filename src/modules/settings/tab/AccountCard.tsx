/*
 * Shows the picture and name of the account in use as one wide button that opens the account
 * switcher. Both values come straight from the user store, so the card follows a switch or a
 * refresh without being told.
 */
import { useNavigation } from '@react-navigation/native';
import { Text, View } from 'react-native';
import { getUsernameFromUser } from '@/core/user/User';
import { useUserStore } from '@/core/user/UserStore';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, PressableHighlight, ProfilePicture } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** The selected account, which opens the list of all. */
export function AccountCard() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { navigate } = useNavigation();
  // Two selectors that each give a plain string. An object built in one selector would be new on
  // each call and would defeat the store's comparison.
  const username = useUserStore(({ user }) => getUsernameFromUser(user));
  const picture = useUserStore(({ user }) => user?.selectedAccount?.profilePictureUrl ?? '');
  return (
    <View style={styles.card}>
      <PressableHighlight
        aria-label={`@${username}, ${t('Settings:AccountSwitcher.modalTitle')}`}
        onPress={() => navigate(RootRoutes.SwitchAccount)}
        style={styles.row}
      >
        <ProfilePicture uri={picture} size={60} />
        <Text numberOfLines={1} style={styles.username}>
          @{username}
        </Text>
        <Icon name="chevronsUpDown" />
      </PressableHighlight>
    </View>
  );
}

/**
 * The card clips its content, so that the highlight of a pressed row keeps to the rounded corners.
 * The name takes the width that is left, which holds the arrows at the right edge and cuts a long
 * name to one line.
 */
const themedStyles = ThemedStyleSheet.create({
  card: { borderRadius: BorderRadiuses.MML, overflow: 'hidden', backgroundColor: ThemedColors.container },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.MD,
    paddingHorizontal: Spacing.MD,
    paddingVertical: Spacing.L,
  },
  // The line height leaves room for descenders.
  username: { ...ThemedFonts.H1, lineHeight: 26, flex: 1 },
});
