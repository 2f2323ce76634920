/*
 * Draws one streaming service as a row, for the plain list in the music panel and for the
 * draggable list on the reorder screen. The caller chooses between them with `hasGrip` and adds
 * its own border or card style. An inactive service stays in place, with a different background, a
 * paler logo and another text colour.
 */
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { DragGrip } from '@/modules/common';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { MusicStreamingServicesColors } from '../../editorStyles';
import { panelRow } from '../parts/rowStyles';
import { MusicIcon } from './MusicIcon';
import type { StreamingService } from './musicOptions';
import { isMusicPlatform } from './musicPlatforms';

type Props = { service: StreamingService; hasGrip?: boolean; style?: StyleProp<ViewStyle> };

/** A platform's logo and name, dimmed if visitors don't see it. With a grip it needs a `DragList` around it. */
export function StreamingServiceRow({ service: { type, isActive }, hasGrip = false, style }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // A type that the app doesn't know is shown by its raw key. `MusicIcon` draws nothing for it,
  // but the icon box keeps its width and the names stay aligned.
  const name = isMusicPlatform(type) ? t(`ConfigPanel:MUSIC_LINK.streamingServices.${type}`) : type;
  // The caller's style comes last and so overrides the row's. Logo and name form one accessible
  // element, with the logo hidden so that the name isn't read twice. The grip is outside that
  // element because it has to be reachable by itself.
  return (
    <View style={[styles.row, !isActive && styles.inactiveRow, style]}>
      {hasGrip && <DragGrip title={name} />}
      <View
        testID="a11y-streamingServicesItem"
        accessible
        aria-label={name}
        aria-disabled={!isActive}
        style={styles.platform}
      >
        <View aria-hidden style={[styles.icon, !isActive && styles.inactiveIcon]}>
          <MusicIcon type={type} size={iconSize} />
        </View>
        <Text numberOfLines={1} style={[styles.name, !isActive && styles.inactiveName]}>
          {name}
        </Text>
      </View>
    </View>
  );
}

/**
 * Both constants must stay above `themedStyles`, which reads them as soon as the module loads. The
 * component reads `iconSize` only when it renders.
 */
const iconSize = 24;
const colors = MusicStreamingServicesColors.Options;

const themedStyles = ThemedStyleSheet.create({
  row: { ...panelRow, borderColor: colors.BorderColor, backgroundColor: colors.BackgroundActiveColor },
  inactiveRow: { backgroundColor: colors.BackgroundInactiveColor },
  platform: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.SMD },
  icon: { width: iconSize },
  inactiveIcon: { opacity: 0.5 },
  name: { ...ThemedFonts.P2, flexShrink: 1, color: colors.ActiveTextColor },
  inactiveName: { color: colors.InactiveTextColor },
});
