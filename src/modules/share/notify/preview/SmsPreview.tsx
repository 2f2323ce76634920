/*
 * Draws a text message as a chat bubble inside a `PreviewSection`, with its wording filled in from
 * the translations.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { PreviewSection, type PreviewProps } from './PreviewSection';

/**
 * JSX drops the line break between the two translated texts, so a space between them has to come
 * from the translations.
 */
export function SmsPreview({ username, linkName }: PreviewProps) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <PreviewSection icon="phone" title={t('NotificationPreview:sms')}>
      <View style={styles.bubble}>
        <Text style={styles.text}>
          {t('NotificationPreview:message', { username })}
          {t('NotificationPreview:link', { linkName })}
        </Text>
      </View>
    </PreviewSection>
  );
}

/**
 * The left alignment and the square bottom left corner give the look of a received message.
 */
const themedStyles = ThemedStyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '85%',
    paddingVertical: Spacing.SMD,
    paddingHorizontal: Spacing.MD,
    borderRadius: BorderRadiuses.MML,
    borderBottomLeftRadius: 0,
    backgroundColor: ThemedColors.sectionStyleFill,
  },
  text: ThemedFonts.P2,
});
