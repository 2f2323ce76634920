/*
 * Supplies the navigation options for this tab: a large title at the lower left, a button to the
 * settings beside it and a themed background. The options are one object made when the module
 * loads, where hooks can't run. What needs a theme or a translation is therefore a component, and
 * the options only hold functions that create its element.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, IconButton, NavigationHeader } from '@/modules/common';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** This tab's header is taller than the others. */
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
  // Aligned to the bottom, because the status bar's share of the height varies between phones.
  headerTitleContainerStyle: { flexGrow: 1, flexBasis: '100%', justifyContent: 'flex-end', paddingBottom: Spacing.MD },
  headerStyle: { height: 132 },
  // Creates an element rather than calling HeaderBackground as a function, so that the hook inside
  // belongs to a component of its own.
  headerBackground: () => <HeaderBackground />,
};

/**
 * Fills the header's 132 points, and its bottom border sets the header apart from the page below.
 */
function HeaderBackground() {
  const styles = useThemedStyleSheet(themedStyles);
  return <View style={styles.background} />;
}

/**
 * The button shows nothing but an icon, so the aria-label is the only name that a screen reader
 * can give it.
 */
function LinkInBioHeaderButtons() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.buttons}>
      <IconButton
        size="sm"
        aria-label={t('Global:more')}
        onPress={() => navigateTo(HomeTabRoutes.Settings)}
        icon={<Icon name="more" />}
        wrapperStyles={styles.button}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  background: {
    flex: 1,
    borderBottomWidth: 1,
    borderBottomColor: ThemedColors.borderSubtle,
    backgroundColor: ThemedColors.container,
  },
  buttons: { flexDirection: 'row' },
  button: { margin: 0, backgroundColor: Colors.Transparent },
});
