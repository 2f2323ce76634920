import { Image, StyleSheet, View } from 'react-native';
import { getUsernameFromUser } from '@/core/user/User';
import { useUserStore } from '@/core/user/UserStore';
import { platform } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import { FontSize } from '@/theme/Fonts';
import { BorderRadiuses } from '@/theme/Sizes';
import { ProfileInitials } from './ProfileInitials';
import { useSelectedAppearance } from './selectedAppearance';

type Props = {
  /** The picture's address. Without one the initials show. */
  uri?: string;
  size?: number;
  /** Size of the initials. */
  fontSize?: number;
  /** Rings the user's first account. */
  isPrimary?: boolean;
  username?: string;
  pageTitle?: string;
  theme?: string;
};

const plainRing = { borderWidth: 1, borderColor: Colors.LightGrey };
const primaryRing = { borderWidth: 2, borderColor: Colors.Canopy };

/** An account's round picture: that of the account in use, unless the caller names another one. */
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
  const selected = useSelectedAppearance();
  const ring = isPrimary ? primaryRing : plainRing;
  const isNamed = username !== '' || pageTitle !== '';
  const shown = isNamed
    ? { username, pageTitle, theme }
    : { username: selectedUsername, pageTitle: selected.pageTitle, theme: theme || selected.theme };
  return (
    <View testID="profile-picture" style={[styles.ring, ring, { width: size + 2 * ring.borderWidth }]}>
      {uri === '' ? (
        <ProfileInitials size={size} fontSize={fontSize} {...shown} />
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
