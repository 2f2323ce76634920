/*
 * Stacks the live page above the row of actions. The preview's root has flex 1 and takes the
 * height that the actions leave. It isn't told to fill the screen, so it shows no edit button of
 * its own, and the actions open the editor instead.
 */
import { View } from 'react-native';
import type { TabProps } from '@/modules/common';
import type { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ProfilePreview } from '../preview/ProfilePreview';
import { ProfileActions } from './ProfileActions';

/** The first tab of the compact layout: the creator's page, with actions below it. */
export default function LinkInBioView({ route }: TabProps<typeof HomeTabRoutes.LinkInBio>) {
  const styles = useThemedStyleSheet(themedStyles);
  // The route may have no params, and the preview then gets an undefined action, which its props
  // allow.
  return (
    <View style={styles.screen}>
      <ProfilePreview action={route.params?.action} />
      <ProfileActions />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, gap: Spacing.SM, padding: Spacing.SM, backgroundColor: ThemedColors.background },
});
