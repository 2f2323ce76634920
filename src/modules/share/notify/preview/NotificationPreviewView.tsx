/*
 * Shows an email and an SMS mock-up for one link, one below the other, in a modal that can be
 * closed. The username comes from the selected account and the link's title from the route, so
 * both previews get the same two strings.
 */
import { StyleSheet } from 'react-native';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { ModalScreen, ScreenFrame, type ScreenProps } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { EmailPreview } from './EmailPreview';
import { SmsPreview } from './SmsPreview';

/** Mock-ups of what subscribers receive. The real wording is the service's. */
export default function NotificationPreviewView({ route }: ScreenProps<'Corvessa.NotificationPreview'>) {
  const { username } = useSelectedAccount();
  // The title can be missing, while `PreviewProps` asks for a string.
  const linkName = route.params.link.title ?? '';
  return (
    <ModalScreen title="NotificationPreview:title" closeButtonType="close" headerStyles={styles.header}>
      <ScreenFrame contentContainerStyle={styles.content}>
        <EmailPreview username={username} linkName={linkName} />
        <SmsPreview username={username} linkName={linkName} />
      </ScreenFrame>
    </ModalScreen>
  );
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: 0 },
  content: { gap: Spacing.LG, padding: Spacing.MD },
});
