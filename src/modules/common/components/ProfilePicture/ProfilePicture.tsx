/*
 * Draws a ring around either the image at `uri` or, when that is empty, the initials from
 * `ProfileInitials`. Username, title and theme are chosen as one set, from the props or from the
 * selected account in the user store, so that two accounts don't mix. A `theme` given alone is the
 * exception: it recolors the selected account's initials.
 */
import { Image, StyleSheet, View } from 'react-native';
import { getUsernameFromUser } from '@/core/user/User';
import { useUserStore } from '@/core/user/UserStore';
import { platform } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import { FontSize } from '@/theme/Fonts';
import { BorderRadiuses } from '@/theme/Sizes';
import { ProfileInitials } from './ProfileInitials';

type Props = {
  /** Image URL. Without one, the initials are shown. */
  uri?: string;
  /**
   * Diameter inside the ring. The outer view adds the border on both sides, so 30 becomes 32, or
   * 34 with the primary ring.
   */
  size?: number;
  /** Size of the initials. */
  fontSize?: number;
  /** Highlights the border, for the user's primary account. */
  isPrimary?: boolean;
  username?: string;
  pageTitle?: string;
  /**
   * Key of the account's theme. Beside a `username` or `pageTitle` it is used as it is, so leaving
   * it out there gives black, not the selected account's color.
   */
  theme?: string;
};

const plainRing = { borderWidth: 1, borderColor: Colors.LightGrey };
const primaryRing = { borderWidth: 2, borderColor: Colors.Canopy };

/** An account's avatar. The initials are the selected account's unless `username` or `pageTitle` is given. */
export function ProfilePicture({
  uri = '',
  size = 30,
  fontSize = FontSize.Large,
  isPrimary = false,
  username = '',
  pageTitle = '',
  theme = '',
}: Props) {
  const selectedUsername = useUserStore(({ user }) => getUsernameFromUser(user));
  const selected = useUserStore(({ user }) => user?.selectedAccount);
  const ring = isPrimary ? primaryRing : plainRing;
  // Decided once for the whole set: an account with a username but no title must show its own
  // initial, not those of the selected account's title.
  const hasAccountProps = username !== '' || pageTitle !== '';
  const account = hasAccountProps
    ? { username, pageTitle, theme }
    : {
        username: selectedUsername,
        pageTitle: selected?.pageTitle ?? '',
        theme: theme || (selected?.theme?.key ?? ''),
      };
  return (
    <View testID="profile-picture" style={[styles.ring, ring, { width: size + 2 * ring.borderWidth }]}>
      {uri === '' ? (
        <ProfileInitials size={size} fontSize={fontSize} {...account} />
      ) : (
        <Image
          source={{ uri }}
          resizeMode={platform === 'android' ? 'cover' : 'contain'}
          style={[styles.picture, { width: size, height: size }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { borderRadius: BorderRadiuses.XXL },
  picture: { borderRadius: BorderRadiuses.XXL, backgroundColor: Colors.LightGrey },
});
