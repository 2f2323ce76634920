/*
 * Shows the saved icons as rows that can be dragged, with the button for another one below. A move
 * is turned into a complete new order, sent, and tracked after it has been accepted.
 */
import { StyleSheet, View } from 'react-native';
import { applyMove, DragList, type Move } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import type { SocialIconConfig } from '../../shared/socialIcons/getSocialIconsConfig';
import { useSocialIconChanges } from '../../shared/socialIcons/useSocialIconChanges';
import { AddSocialIconButton } from './AddSocialIconButton';
import { trackIconsReordered } from './socialIconEvents';
import { SocialIconListItem } from './SocialIconListItem';

export function AddedSocialIconsList({ socialIcons }: { socialIcons: readonly SocialIconConfig[] }) {
  const { reorderIcons } = useSocialIconChanges();

  function move(change: Move<SocialIconConfig>) {
    // Tracking below uses this same list, so the events follow the new order and not the one still
    // in the props.
    const icons = applyMove(socialIcons, change);
    void reorderIcons(
      icons.map(({ type }) => type),
      { onSaved: () => trackIconsReordered(icons) },
    );
  }

  return (
    <View style={styles.list}>
      <DragList items={socialIcons} keyOf={keyOf} renderItem={renderItem} onMove={move} />
      <AddSocialIconButton />
    </View>
  );
}

// On top of the space below each row.
const styles = StyleSheet.create({ list: { gap: Spacing.SM } });

/**
 * The type identifies a row while it moves, so a platform may occur only once in the list.
 */
const keyOf = ({ type }: SocialIconConfig) => type;
const renderItem = ({ item }: { item: SocialIconConfig }) => <SocialIconListItem socialIconPlatform={item} />;
