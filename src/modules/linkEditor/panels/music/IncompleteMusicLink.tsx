/*
 * Shows the shared link message component with a fixed, info-level message for a music link that
 * can't list services yet.
 */
import { StyleSheet } from 'react-native';
import { MessageCode, MessageLevel } from '@/modules/links/shared/constants';
import { LinkMessageComponent } from '@/modules/links/shared/messages/LinkMessageComponent';
import { Spacing } from '@/theme/Sizes';

/**
 * Kept outside the component, so each render passes the same object.
 */
const message = { code: MessageCode.IncompleteMusicLink, level: MessageLevel.Info };

/** Asks for the URL of a song or an album. */
export const IncompleteMusicLink = ({ linkId }: { linkId: number }) => (
  <LinkMessageComponent message={message} linkId={linkId} showIcon containerStyle={styles.box} />
);

const styles = StyleSheet.create({ box: { alignSelf: 'stretch', marginTop: 0, padding: Spacing.SM } });
