/*
 * Renders a Description: a heading, optional lines of text, an optional help link, and below them
 * a success alert and the copyable subscribe link. It decides nothing itself; the presence of each
 * field or flag switches its part on. The one thing it adds is the profile address, from which it
 * builds the subscribe link.
 */
import { Text, View } from 'react-native';
import { useProfileUri } from '@/core/user/useProfileUri';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert } from '@/modules/common';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { Linking } from '@/services/Linking';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { CopyLink } from '../shared/CopyLink';
import type { Description } from './notifyTexts';

/**
 * The parts are independent of each other, so a summary can have clicks and a success alert but no
 * text. Strings are compared with undefined, not tested for truth, so an empty string still counts
 * as given. Missing flags count as false.
 */
export function NotifySubscribersDescription({
  subtitle,
  clicks,
  text,
  success,
  hasLearnMore,
  hasSubscribeLink,
}: Description) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The subscribe link is this address with `?subscribe` appended, so it relies on an address that
  // has no query of its own.
  const profileUri = useProfileUri();
  return (
    <>
      <View style={styles.texts}>
        <Text role="heading" style={styles.subtitle}>
          {subtitle}
        </Text>
        {clicks !== undefined && <Text style={styles.text}>{clicks}</Text>}
        {text !== undefined && <Text style={styles.text}>{text}</Text>}
        {hasLearnMore && (
          <Pressable
            role="link"
            {...hitSlopProps(Spacing.SMD)}
            onPress={() => Linking.openURL(t('NotifySubscribers:questionMarkHelpLink'))}
          >
            <Text style={styles.learnMore}>{t('Global:learnMore')}</Text>
          </Pressable>
        )}
      </View>
      {success !== undefined && <Alert type="success" message={success} />}
      {hasSubscribeLink && <CopyLink uri={`${profileUri}?subscribe`} testIdSuffix="notify-subscribers" />}
    </>
  );
}

/**
 * The texts have their own gap and side padding; the alert and the copy link are siblings outside
 * this group, so the parent's layout spaces them.
 */
const themedStyles = ThemedStyleSheet.create({
  texts: { alignItems: 'center', gap: Spacing.SMD, paddingHorizontal: Spacing.SM },
  subtitle: { ...ThemedFonts.H1, lineHeight: 26, textAlign: 'center' },
  text: { ...ThemedFonts.P1, color: ThemedColors.textSecondary, textAlign: 'center' },
  learnMore: { ...ThemedFonts.SubH2, lineHeight: 20, textDecorationLine: 'underline' },
});
