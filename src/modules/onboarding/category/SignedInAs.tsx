/*
 * Shows a row with the email address or username of the current user beside a log-out button, both
 * read from or acting on the session rather than passed in as props.
 */
import { Text, View } from 'react-native';
import { useUserStore } from '@/core/user/UserStore';
import { LogOutButton } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** Lets somebody who signed up with the wrong address notice it, and leave. */
export function SignedInAs() {
  const styles = useThemedStyleSheet(themedStyles);
  // `||` rather than `??` makes an empty email address fall through to the username, as it does
  // for a missing one. Without a user the text stays empty.
  const name = useUserStore(({ user }) => user?.email || user?.username);
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
        {name}
      </Text>
      <LogOutButton fullWidth={false} containerStyles={styles.button} titleStyles={styles.buttonTitle} />
    </View>
  );
}

/**
 * `flexShrink` lets a long name give way to the button, and the ellipsis in its middle keeps both
 * ends readable.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.MD },
  name: { ...ThemedFonts.P2, flexShrink: 1, color: ThemedColors.textSecondary },
  button: { alignSelf: 'center', paddingHorizontal: 0 },
  buttonTitle: { ...ThemedFonts.Button2, lineHeight: 20, color: ThemedColors.textSecondary },
});
