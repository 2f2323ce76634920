/*
 * Shows a modal with the notification badge and a text about the limits. It keeps no state and
 * loads nothing; the button in the footer goes back to the previous screen.
 */
import { Text } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, ModalScreen, ScreenFrame, type ScreenProps } from '@/modules/common';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { NotifyBadge } from './NotifyBadge';

export default function NotificationLimitsView({ navigation }: ScreenProps<'Corvessa.NotificationLimits'>) {
  const { t } = useTranslation();
  // The style sheet is declared below the component, which works because it is first read on
  // render, after the module has run.
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <ModalScreen title="NotificationLimits:title" closeButtonType="close" headerStyles={styles.header}>
      <ScreenFrame
        hasFooterDivider
        footer={<Button fullWidth title={t('NotificationLimits:doneButton')} onPress={() => navigation.goBack()} />}
        contentContainerStyle={styles.content}
      >
        <NotifyBadge />
        <Text style={styles.description}>{t('NotificationLimits:description')}</Text>
      </ScreenFrame>
    </ModalScreen>
  );
}

/**
 * flexGrow lets the content fill the spare height; without it, justifyContent would have no room
 * to centre the badge and the text.
 */
const themedStyles = ThemedStyleSheet.create({
  header: { borderBottomWidth: 0 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.L, padding: Spacing.L },
  description: { ...ThemedFonts.P1, textAlign: 'center' },
});
