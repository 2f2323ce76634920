/*
 * Turns the state of one load into one of three bodies: a centred spinner, an error that can be
 * retried, or a scrolling frame with the caller's content. Each body uses the same `screen` style,
 * so the background stays the same as the load moves from one to the next.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ActivityIndicator } from '../components/ActivityIndicator';
import { RefreshControl } from '../components/controls/RefreshControl';
import { ScreenFrame } from '../components/frames/ScreenFrame';
import { SectionFrame } from '../components/frames/SectionFrame';
import type { RefreshableLoad } from '../components/frames/useLoadState';
import { usePullToRefresh } from '../components/frames/usePullToRefresh';

/**
 * The frame's scroll behaviour, styles and refresh control are set here and left out of the props,
 * so that callers can't replace them.
 */
type Props = Pick<ComponentProps<typeof ScreenFrame>, 'footer' | 'hasFooterDivider' | 'children'> & {
  load: RefreshableLoad;
};

/** The body of a screen that is about one query: a spinner, the error, or the content with pull-to-refresh. */
export function QueryScreen({ load, ...frameProps }: Props) {
  const { isLoading, hasFailed, onRetry, refresh } = load;
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Called before the early returns because hooks must run in the same order at each render, even
  // when no refresh control is shown.
  const pull = usePullToRefresh(refresh);

  // Loading is checked before failure: if a load reports both, as it may during a retry, the
  // spinner shows and not the error.
  if (isLoading) {
    return (
      <View style={[styles.screen, styles.centred]}>
        <ActivityIndicator aria-label={t('Global:loading')} themedColor={ThemedColors.iconLinkEditorDefault} />
      </View>
    );
  }
  if (hasFailed) {
    return (
      <View style={styles.screen}>
        <SectionFrame hasFailed onRetry={onRetry} />
      </View>
    );
  }
  return (
    <ScreenFrame
      {...frameProps}
      disableScrollOnKeyboardHide
      style={styles.screen}
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl {...pull} />}
    />
  );
}

/**
 * `flexGrow` in `content` lets short children fill the screen, and longer ones still scroll.
 */
const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  centred: { justifyContent: 'center' },
  content: { flexGrow: 1, gap: Spacing.MD, padding: Spacing.MD },
});
