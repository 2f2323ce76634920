/*
 * Draws one row of a radio group: picture and name on the left, and on the right a badge for a
 * banned account or a check mark for the selected one. It holds no state; the parent decides what
 * is selected and gets the id back on a press.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Badge, Icon, PressableHighlight, ProfilePicture } from '@/modules/common';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  id: number;
  userName: string;
  pageTitle: string;
  profilePictureUri: string;
  theme: string;
  isSelected: boolean;
  /** The account that the user signed up with. */
  isPrimary: boolean;
  /**
   * Blocks the press and dims the picture and name. It also wins over `isSelected` on the right
   * side: a banned account that is selected shows the badge and no check mark.
   */
  isBanned: boolean;
  /**
   * Gets the id, so that one handler can serve the whole list.
   */
  onPress: (id: number) => void;
};

/** One of the user's accounts, to choose from. */
export function Account({
  id,
  userName,
  pageTitle,
  profilePictureUri,
  theme,
  isSelected,
  isPrimary,
  isBanned,
  onPress,
}: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Needed twice: the row's own label replaces its content for screen readers, so the badge's text
  // has to be part of that label as well.
  const bannedText = t('Settings:AccountSwitcher.bannedUser');
  return (
    <PressableHighlight
      role="radio"
      aria-label={isBanned ? `${userName}, ${bannedText}` : userName}
      aria-checked={isSelected}
      disabled={isBanned}
      onPress={() => onPress(id)}
      style={styles.row}
    >
      <View style={[styles.account, isBanned && styles.banned]}>
        <View style={styles.picture}>
          <ProfilePicture
            uri={profilePictureUri}
            username={userName}
            pageTitle={pageTitle}
            theme={theme}
            isPrimary={isPrimary}
            size={48}
          />
        </View>
        <Text numberOfLines={1} style={styles.name}>
          {userName}
        </Text>
      </View>
      {isBanned && <Badge text={bannedText} />}
      {isSelected && !isBanned && <Icon name="check" size={18} />}
    </PressableHighlight>
  );
}

/**
 * `banned` goes on the inner view rather than on the row, which keeps the badge at full opacity.
 * The picture of 48 is centred in a width of 52, so 2 remain on either side.
 */
const themedStyles = ThemedStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.MD,
    paddingHorizontal: Spacing.MD,
    paddingVertical: Spacing.SM,
  },
  account: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.MD },
  banned: { opacity: 0.2 },
  // As wide as the primary account's ring, so that all names line up.
  picture: { alignItems: 'center', width: 52 },
  name: { ...ThemedFonts.P1, flex: 1 },
});
