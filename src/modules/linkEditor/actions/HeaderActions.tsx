import { Fragment, type ReactElement } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ArchiveLinkButton } from '@/modules/links/shared/buttons/ArchiveLinkButton';
import { DeleteLinkButton } from '@/modules/links/shared/buttons/DeleteLinkButton';
import { LinkEnableSwitch } from '@/modules/links/shared/buttons/LinkEnableSwitch';
import { ShareLinkButton } from '@/modules/links/shared/buttons/ShareLinkButton';
import { Spacing } from '@/theme/Sizes';
import type { EditedLink } from '../LinkEditorProvider';
import { headerButtonsOf, type HeaderButtonName } from './actionRules';
import { CollectionStateIcon } from './CollectionStateIcon';
import { LinkConfigPanelHeader } from './LinkConfigPanelHeader';
import { NotifySubscribersButton } from './NotifySubscribersButton';
import { RestoreArchivedLinkButton } from './RestoreArchivedLinkButton';
import { UngroupLinkButton } from './UngroupLinkButton';
import { useActionFlags } from './useActionFlags';

type Props = { link: EditedLink; closeEditor: () => void };

/** The right side of the editor's header. */
export function HeaderActions({ link, closeEditor: close }: Props) {
  const buttons: Record<HeaderButtonName, ReactElement> = {
    notify: <NotifySubscribersButton link={link} style={styles.spaced} />,
    share: <ShareLinkButton link={link} style={styles.padded} />,
    menu: <LinkConfigPanelHeader link={link} closeEditor={close} />,
    restore: <RestoreArchivedLinkButton link={link} onRestore={close} style={styles.spaced} />,
    collection: <CollectionStateIcon link={link} style={styles.padded} />,
    archive: <ArchiveLinkButton link={link} onArchive={close} onDelete={close} style={styles.padded} />,
    ungroup: <UngroupLinkButton link={link} onUngroup={close} style={styles.spaced} />,
    delete: <DeleteLinkButton link={link} onDelete={close} style={styles.spaced} />,
    visibility: <LinkEnableSwitch link={link} />,
  };

  return (
    // On a phone, a tap on the header doesn't blur a field. Its text must be saved before the link is shared or deleted.
    <View style={styles.row} onTouchStart={Keyboard.dismiss}>
      {headerButtonsOf(link, useActionFlags()).map((name) => (
        <Fragment key={name}>{buttons[name]}</Fragment>
      ))}
    </View>
  );
}

/** Around a 24-point icon, for a touch target of 44 points. */
const clearance = 10;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: Spacing.XXS },
  padded: { padding: clearance },
  // For the buttons with a hit slop, which fills the margin.
  spaced: { margin: clearance },
});
