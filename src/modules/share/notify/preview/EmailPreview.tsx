/*
 * Draws a mock of the notification email: sender and subject on top, then picture, name, message
 * and a button. The username and link name come in as props, and only the picture is read from the
 * user store. Nothing in it reacts to a press; the button is a plain View with a title.
 */
import { Text, View } from 'react-native';
import { useUserStore } from '@/core/user/UserStore';
import { useTranslation } from '@/i18n/useTranslation';
import { ProfilePicture } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { PreviewSection, type PreviewProps } from './PreviewSection';

/**
 * An empty `linkName` shows placeholder text on the button, so the button never looks blank. The
 * subject inserts the name as it is.
 */
export function EmailPreview({ username, linkName }: PreviewProps) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The user, the selected account or its picture may be missing. All three cases end in an empty
  // string, so the picture component gets a string either way.
  const picture = useUserStore(({ user }) => user?.selectedAccount?.profilePictureUrl ?? '');
  return (
    <PreviewSection icon="mail" title={t('NotificationPreview:email')}>
      <View style={styles.mail}>
        <View style={styles.head}>
          <Text style={styles.from}>{t('NotificationPreview:from', { username })}</Text>
          <Text style={styles.subject}>{t('NotificationPreview:subject', { linkName })}</Text>
        </View>
        <View style={styles.body}>
          <ProfilePicture uri={picture} size={64} />
          <Text style={styles.username}>{username}</Text>
          <Text style={styles.message}>{t('NotificationPreview:message', { username })}</Text>
          <View style={styles.button}>
            <Text style={styles.buttonTitle}>{linkName || t('NotificationPreview:buttonPlaceholder')}</Text>
          </View>
        </View>
      </View>
    </PreviewSection>
  );
}

/**
 * `mail` clips its children, since the filled background of `head` would otherwise cover the
 * rounded corners. `body` centres its children, and `button` opts out of that with `alignSelf:
 * 'stretch'` to take the full width.
 */
const themedStyles = ThemedStyleSheet.create({
  mail: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: ThemedColors.sectionDefaultBorder,
    borderRadius: BorderRadiuses.MD,
  },
  head: { gap: Spacing.XXS, padding: Spacing.MD, backgroundColor: ThemedColors.sectionStyleFill },
  from: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  subject: ThemedFonts.P2,
  body: { alignItems: 'center', gap: Spacing.SM, padding: Spacing.L },
  username: ThemedFonts.SubH1,
  message: { ...ThemedFonts.P2, color: ThemedColors.textSecondary, textAlign: 'center' },
  button: {
    alignSelf: 'stretch',
    marginTop: Spacing.SM,
    padding: Spacing.MD,
    borderRadius: BorderRadiuses.ML,
    backgroundColor: ThemedColors.buttonNewPrimaryFill,
  },
  buttonTitle: { ...ThemedFonts.SubH2, color: ThemedColors.textOnBackground, textAlign: 'center' },
});
