/*
 * Lists the steps that lead on from the share screen, one row for each. The menu doesn't navigate
 * itself: a press hands the row's route name to `onSelect`, and the parent decides what to open
 * and with which params. The one text that depends on loaded data is the destination, which the
 * parent passes in.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, PressableHighlight, type IconName } from '@/modules/common';
import { ShareLinkRoutes } from '@/navigation/routes/nestedRoutes';
import type { ShareLinkParameters } from '@/navigation/routes/RootParameters';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/**
 * Main is left out because it is the screen that shows this menu. A route added to the stack's
 * parameters becomes selectable here by type, but gets a row only through `items`.
 */
export type MenuRoute = Exclude<keyof ShareLinkParameters, typeof ShareLinkRoutes.Main>;

/**
 * An undefined `subLabel` means no second line, while an empty string keeps the line and leaves it
 * blank.
 */
type Item = { routerName: MenuRoute; icon: IconName; label: string; subLabel?: string };

type Props = {
  /** What the short link does, once that is known. */
  destination: string | undefined;
  /**
   * Runs on each press. Holding back quick repeats is up to the parent.
   */
  onSelect: (route: MenuRoute) => void;
};

export function ShareLinkMenu({ destination, onSelect }: Props) {
  const { t } = useTranslation();
  // Built on each render, so the texts follow the current language and destination.
  const items: Item[] = [
    {
      routerName: ShareLinkRoutes.Destination,
      icon: 'redirect',
      label: t('ShareLinkScreens:shareLink.visitorClicksLabel'),
      // Even without a text it takes a line, so that the rows below stay in place.
      subLabel: destination ?? '',
    },
    {
      routerName: ShareLinkRoutes.Customize,
      icon: 'edit',
      label: t('ShareLinkScreens:shareLink.customizeLabel'),
      subLabel: t('ShareLinkScreens:shareLink.customizeSubLabel'),
    },
    { routerName: ShareLinkRoutes.NotifySubscribers, icon: 'bell', label: t('ShareLinkScreens:shareLink.notifyLabel') },
  ];
  // The route name doubles as the key, so no two items may share one.
  return items.map((item) => (
    <ShortLinkMenuListItem key={item.routerName} {...item} onPress={() => onSelect(item.routerName)} />
  ));
}

/**
 * Compares `subLabel` with undefined rather than testing its truth, since an empty string would
 * otherwise lose its line and the row would grow once the destination is known.
 */
function ShortLinkMenuListItem({ icon, label, subLabel, onPress }: Item & { onPress: () => void }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <PressableHighlight onPress={onPress} style={styles.row}>
      <Icon name={icon} />
      <View style={styles.labels}>
        <Text style={styles.label}>{label}</Text>
        {subLabel !== undefined && (
          <Text numberOfLines={3} style={styles.subLabel}>
            {subLabel}
          </Text>
        )}
      </View>
      <Icon name="chevronRight" size={20} color={ThemedColors.iconInactive} />
    </PressableHighlight>
  );
}

/**
 * `labels` takes the width left between the two icons, which keeps the chevron at the edge and
 * makes long texts wrap.
 */
const themedStyles = ThemedStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.MD,
    padding: Spacing.MD,
    borderTopWidth: 1,
    borderTopColor: ThemedColors.border,
  },
  labels: { flex: 1 },
  label: ThemedFonts.P1,
  subLabel: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
});
