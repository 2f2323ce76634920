/*
 * Draws one tab of the editor's strip: an icon box with an optional tick and analytics badge, and
 * a label below. It keeps no state of its own. A press reports the tab's config to the parent, and
 * each layout reports the button's width, from which the strip works out how far to scroll.
 */
import { Text, View } from 'react-native';
import { useFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { LinkConfig } from '@/modules/links/shared/constants';
import { useLinkAppSettingsStore } from '@/modules/links/shared/linkApps/LinkAppSettingsStore';
import type { LinkEditorTab } from '@/modules/links/shared/tabs/tabRules';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { LinkConfigAnalyticsBadge, LinkConfigAnalyticsBadgeDeprecated } from './LinkConfigAnalyticsBadge';

type Props = {
  tab: LinkEditorTab;
  isSelected: boolean;
  /** Marks a feature that the link uses. */
  isTickDisplay: boolean;
  onPress: (config: LinkConfig) => void;
  /**
   * Gets the width of the whole button, without the gap to the next one. The strip adds that gap
   * itself when it sums the widths before the active tab.
   */
  onWidth: (width: number) => void;
};

export function ConfigTabButton({ tab, isSelected, isTickDisplay, onPress, onWidth }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const { config, svgIcon: TabIcon } = tab;
  const label = useTabLabel(tab);
  const iconColor = isSelected ? ThemedColors.iconPrimaryButtonDefault : ThemedColors.iconInactive;
  // The flag picks a component, not a hook: each badge calls its own data hook, and hooks can't be
  // called conditionally. If the flag changes, React mounts the other badge afresh.
  const Badge = useFlag('analytics_trend_mobile') ? LinkConfigAnalyticsBadge : LinkConfigAnalyticsBadgeDeprecated;
  // The badges load figures, so they are mounted on the two analytics tabs only.
  const hasBadge = config === LinkConfig.classicAnalytics || config === LinkConfig.paymentAnalytics;

  // The explicit label keeps the badge's figures out of the tab's accessible name.
  return (
    <Pressable
      role="tab"
      aria-label={label}
      aria-selected={isSelected}
      onPress={() => onPress(config)}
      onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)}
      style={styles.button}
    >
      <View style={[styles.box, isSelected && styles.selectedBox]}>
        {TabIcon && <TabIcon size={20} color={iconColor} />}
        {isTickDisplay && (
          <View testID="tab-tick" style={styles.tick}>
            <Icon name="check" size={16} color={iconColor} />
          </View>
        )}
        {hasBadge && (
          <View style={styles.badge}>
            <Badge />
          </View>
        )}
      </View>
      <Text numberOfLines={1} style={[styles.label, isSelected && styles.selectedLabel]}>
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * Names an extension tab after its link app and takes the other names from the translations, by
 * config.
 */
function useTabLabel({ config, linkTypeId = '' }: LinkEditorTab): string {
  const { t } = useTranslation();
  // Without a link type the lookup uses an empty id. Settings that aren't there give undefined,
  // not an error.
  const linkAppTitle = useLinkAppSettingsStore((store) => store.getSettings(linkTypeId)?.title);
  // `||` also replaces an empty title, so the tab is never left without a name.
  return config === LinkConfig.extension
    ? linkAppTitle || t('ConfigButtons:UNSUPPORTED')
    : t(`ConfigButtons:${config}`);
}

/**
 * The badge is 120 wide on a box of 64, so it reaches past both sides. It lets touches through, or
 * it would block presses on the tab beneath it. Labels are cut to one line, at a width of 176 at
 * most.
 */
const themedStyles = ThemedStyleSheet.create({
  button: { alignItems: 'center', gap: Spacing.XS, maxWidth: 176 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 56,
    borderRadius: BorderRadiuses.MD,
    backgroundColor: ThemedColors.selectionStyleFill,
  },
  selectedBox: { backgroundColor: ThemedColors.tertiary },
  tick: { position: 'absolute', right: Spacing.XS, bottom: Spacing.XS },
  label: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
  selectedLabel: { color: ThemedColors.textPrimary },
  // Wider than the box: on phones an absolute view without a width wraps its text at its parent's.
  badge: {
    position: 'absolute',
    top: -4,
    right: -Spacing.SMD,
    width: 120,
    alignItems: 'flex-end',
    pointerEvents: 'none',
  },
});
