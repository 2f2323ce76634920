/*
 * Tells the creator that a setting isn't available in the app, with an illustration above a
 * heading and a description. One page serves several settings: the heading is shared, and the
 * route's type picks the description.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ComingSoon, Illustration } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { SettingsComingSoonType } from '../shared/SettingsComingSoonType';

/**
 * Names only what is read from the route, so a plain object will do in stories.
 */
type Props = { route: { params: { type: SettingsComingSoonType } } };

/** Sends the creator to the web admin for a setting that the app doesn't have. */
export default function SettingsComingSoonView({ route }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The type becomes part of the translation key: Analytics leads to
  // Settings:comingSoon.Analytics.description. A new type therefore needs a text under its own
  // name.
  return (
    <View style={styles.screen}>
      <Illustration name="computer" />
      <ComingSoon
        wrapperStyles={styles.texts}
        heading={t('Settings:comingSoon.page.title')}
        description={t(`Settings:comingSoon.${route.params.type}.description`)}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, alignItems: 'center', paddingTop: Spacing.XL, backgroundColor: ThemedColors.container },
  texts: { paddingTop: Spacing.MD },
});
