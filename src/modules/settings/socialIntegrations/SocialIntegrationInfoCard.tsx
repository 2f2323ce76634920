/*
 * Shows a connected account as a card with logo, names and a coloured dot for its status, and
 * opens `ModifyConnectionDialog` on a press. What depends on the type and the status comes from
 * `createIntegrationInfoViewModel`. The card owns the name being typed, which starts empty and not
 * as `displayName`, and passes it down with its setter.
 */
import { useState } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import type { SocialIntegrationStatus, SocialIntegrationType } from '@/api/generated/enumerations';
import { BrandIcon, PressableHighlight } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { createIntegrationInfoViewModel } from './createIntegrationInfoViewModel';
import { ModifyConnectionDialog } from './ModifyConnectionDialog';

type Props = {
  integrationId: string;
  authType: SocialIntegrationType;
  displayName: string;
  /**
   * Without a status the dot gets the same colour as for one that is neither healthy nor expiring.
   */
  socialIntegrationStatus?: SocialIntegrationStatus | null;
  style?: StyleProp<ViewStyle>;
};

/** A connected social account. A press offers to rename or delete the connection. */
export function SocialIntegrationInfoCard({
  integrationId,
  authType,
  displayName,
  socialIntegrationStatus,
  style,
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // The dialog is mounted only while this is true, so each opening starts without a waiting state
  // from the last one.
  const [isOpen, setIsOpen] = useState(false);
  // Kept while the dialog is closed.
  const [newName, setNewName] = useState('');
  // `title` is for the card and its label, as in "TikTok, The band", while `platform` goes into
  // the texts of the dialog.
  const { logo, title, platform, statusColor } = createIntegrationInfoViewModel(authType, socialIntegrationStatus);
  return (
    <>
      <PressableHighlight
        aria-label={`${title}, ${displayName}`}
        onPress={() => setIsOpen(true)}
        style={[styles.card, style]}
      >
        <BrandIcon brand={logo} />
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text numberOfLines={1} style={styles.name}>
            {displayName}
          </Text>
        </View>
        <View style={[styles.status, { backgroundColor: statusColor }]} />
      </PressableHighlight>
      {isOpen && (
        <ModifyConnectionDialog
          connection={{ id: integrationId, type: authType, displayName, platform }}
          newName={newName}
          onChangeName={setNewName}
          onClose={() => setIsOpen(false)}
        />
      )}
    </>
  );
}

/**
 * Half of it is the corner radius, so 10 wide with a radius of 5 gives a full circle.
 */
const statusSize = 10;

/**
 * `flex-start` makes a card as wide as its texts, and `maxWidth` stops it at its parent. Beyond
 * that `texts` shrinks, and a long name is cut to one line while logo and dot keep their places.
 */
const themedStyles = ThemedStyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Spacing.SMD,
    maxWidth: '100%',
    minHeight: 56,
    paddingHorizontal: Spacing.MD,
    paddingVertical: Spacing.SM,
    borderWidth: 1,
    borderColor: ThemedColors.border,
    borderRadius: BorderRadiuses.MD,
  },
  texts: { flexGrow: 1, flexShrink: 1 },
  title: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
  name: ThemedFonts.SubH2,
  status: { width: statusSize, height: statusSize, borderRadius: statusSize / 2 },
});
