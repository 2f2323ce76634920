/*
 * Builds the tab options that replace the navigator's header with a taller one: a large title with
 * a button row on its right, drawn over a themed background. The options are a plain object, where
 * hooks can't run, so whatever needs theme styles or translations sits in small components that
 * the option callbacks render.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, IconButton, NavigationHeader } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** A higher header than those of the other tabs. */
export const withLinkInBioHeader: BottomTabNavigationOptions = {
  headerTitle: () => (
    <NavigationHeader
      type="large"
      title="Navigation:linkInBio"
      rightElement={<LinkInBioHeaderButtons />}
      offSetRightElement
    />
  ),
  headerTitleAlign: 'left',
  // Low like any large title: how much of the height the status bar takes differs from phone to phone.
  headerTitleContainerStyle: { flexGrow: 1, flexBasis: '100%', justifyContent: 'flex-end', paddingBottom: Spacing.MD },
  headerStyle: { height: 132 },
  headerBackground: () => <Ground />,
};

/**
 * Draws the header's lower border too, so it has to fill the whole header for the line to sit at
 * the bottom edge.
 */
function Ground() {
  const styles = useThemedStyleSheet(themedStyles);
  return <View style={styles.ground} />;
}

/**
 * The button is disabled and has no press handler; as it shows only an icon, its accessible name
 * comes from the label.
 */
function LinkInBioHeaderButtons() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.buttons}>
      <IconButton
        size="sm"
        disabled
        accessibilityLabel={t('Global:more')}
        icon={<Icon name="more" />}
        wrapperStyles={styles.button}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  ground: {
    flex: 1,
    borderBottomWidth: 1,
    borderBottomColor: ThemedColors.borderSubtle,
    backgroundColor: ThemedColors.container,
  },
  buttons: { flexDirection: 'row' },
  button: { margin: 0, backgroundColor: Colors.Transparent },
});
