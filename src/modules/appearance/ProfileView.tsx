/*
 * Fills the Profile tab with the preview of the page. The route's `action`, which a link can set,
 * is handed on to `ProfilePreview`, and it is undefined when the tab is opened without parameters.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { TabProps } from '@/modules/common';
import type { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ProfilePreview } from './preview/ProfilePreview';

/** The Profile tab: the creator's page as visitors see it, and the way to edit its look. */
export default function ProfileView({ route }: TabProps<typeof HomeTabRoutes.Profile>) {
  const styles = useThemedStyleSheet(themedStyles);
  // Only the top inset becomes padding, so the preview starts below the status bar.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <ProfilePreview action={route.params?.action} fillsScreen />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({ screen: { flex: 1, backgroundColor: ThemedColors.background } });
