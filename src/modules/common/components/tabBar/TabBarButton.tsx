/*
 * Renders one button of the tab bar, in the look that the surrounding navigator provides through
 * context. The tab's id selects an entry from the context's table, and the entry decides on the
 * label and on the kind of icon. The selected state shows differently per style: classic tabs get
 * a colored upper border, compact ones a filled icon, and the label, where there is one, changes
 * its color in both.
 */
import { use } from 'react';
import { Text, View, type GestureResponderEvent } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useUserStore } from '@/core/user/UserStore';
import { useTranslation } from '@/i18n/useTranslation';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { platform } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontSize, maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../../icons/Icon';
import { Haptics } from '../Haptics';
import { PressableHighlight } from '../PressableHighlight';
import { ProfilePicture } from '../ProfilePicture/ProfilePicture';
import { CompactTabIcon } from './CompactTabIcon';
import { TabBarBadge } from './TabBarBadge';
import { TabStyleContext, type TabBarTabId, type TabEntry } from './tabTables';

type Props = {
  tabId: TabBarTabId;
  'aria-selected'?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  /** Shows a dot that signals new content. */
  hasBadge?: boolean;
};

/**
 * In milliseconds. The fades run when a button's content mounts or unmounts, not when the
 * selection changes.
 */
const fadeDuration = 500;

/** A long press on the "more" tab opens the account switcher. */
export function TabBarButton({ tabId, 'aria-selected': isSelected = false, onPress, hasBadge }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { tabs, hasLabels, isCompact } = use(TabStyleContext);
  // Undefined if the current table lacks this tab, such as "links" in the compact one. The button
  // then renders without an icon or a label instead of failing.
  const entry = tabs[tabId];
  const label = entry && t(entry.label);

  // The caller's handler runs before the haptic feedback.
  function handlePress(event: GestureResponderEvent) {
    onPress?.(event);
    Haptics.light();
  }

  // Every tab gives the heavy feedback, but only "more" navigates.
  function handleLongPress() {
    Haptics.heavy();
    if (tabId === 'more') navigateTo(RootRoutes.SwitchAccount);
  }

  // The label is set for accessibility even where the style hides the text. The badge shares a
  // view with the icon alone, so it sits at the icon's corner and not at the label's.
  return (
    <PressableHighlight
      testID="tab-bar-button"
      role="tab"
      aria-selected={isSelected}
      aria-label={label}
      onPress={handlePress}
      onLongPress={handleLongPress}
      style={styles.button}
    >
      <Animated.View
        entering={FadeIn.duration(fadeDuration)}
        exiting={FadeOut.duration(fadeDuration)}
        style={[styles.content, !isCompact && isSelected && styles.selected]}
      >
        <View style={styles.column}>
          <View>
            {entry && <TabIcon entry={entry} isSelected={isSelected} />}
            {hasBadge && <TabBarBadge />}
          </View>
          {hasLabels && (
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.8}
              maxFontSizeMultiplier={maxFixedFontScale}
              style={[styles.label, isSelected && styles.selectedLabel]}
            >
              {label}
            </Text>
          )}
        </View>
      </Animated.View>
    </PressableHighlight>
  );
}

/**
 * The key that an entry has tells its kind, and what remains after two checks is the picture. Only
 * the compact icon needs to know about the selection.
 */
function TabIcon({ entry, isSelected }: { entry: TabEntry; isSelected: boolean }) {
  if ('icon' in entry) return <Icon name={entry.icon} size={24} />;
  if ('compactIcon' in entry) return <CompactTabIcon name={entry.compactIcon} isFilled={isSelected} />;
  return <AccountPicture />;
}

function AccountPicture() {
  // Undefined without a user or a selected account.
  const picture = useUserStore(({ user }) => user?.selectedAccount?.profilePictureUrl);
  return (
    <ProfilePicture uri={picture ?? ''} size={24} fontSize={platform === 'android' ? FontSize.ExtraSmall : undefined} />
  );
}

/**
 * The transparent upper border is there in every state, so coloring it for the selected tab
 * doesn't shift the content by a point. The column's `maxWidth` holds a long label within the
 * button, which gives the text a width to shrink to.
 */
const themedStyles = ThemedStyleSheet.create({
  button: { flex: 1 },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: Colors.Transparent,
  },
  selected: { borderTopColor: ThemedColors.selectionSelectedBorder },
  column: { alignItems: 'center', gap: Spacing.XXS, maxWidth: '100%' },
  label: { ...ThemedFonts.Nav3, color: ThemedColors.textSecondary },
  selectedLabel: { color: ThemedColors.textPrimary },
});
