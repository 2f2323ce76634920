/*
 * Lays out a message in three parts: an optional element at the top, a scroll view with the
 * picture and texts, and a row for the buttons. The scroll view sits between two plain views, so a
 * long text scrolls while the buttons stay in reach. The message fades in when it mounts; the top
 * and the buttons don't take part in that.
 */
import type { PropsWithChildren, ReactElement } from 'react';
import { ScrollView, Text, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { StatusBar } from '@/theme/StatusBar';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Illustration } from '../illustrations/Illustration';
import type { SceneName } from '../illustrations/scenes';

/**
 * Leaving out `caption` renders no text element for it, whereas an empty string still renders one
 * with its top margin.
 */
type Props = PropsWithChildren<{ top?: ReactElement; picture: SceneName; title: string; caption?: string }>;

/** A full-screen message. Its children are the action buttons, pinned below the scrolling content. */
export function MessagePage({ top, picture, title, caption, children }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <View style={styles.top}>{top}</View>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.scrollContent}>
        <Animated.View entering={FadeInDown} style={styles.message}>
          <Illustration name={picture} width={260} />
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {caption !== undefined && <Text style={styles.caption}>{caption}</Text>}
        </Animated.View>
      </ScrollView>
      <View style={styles.buttons}>{children}</View>
    </SafeAreaView>
  );
}

/**
 * Spread into both the message and the buttons so that their edges line up. On a screen 800 wide,
 * each is 480 wide with 160 free on either side; below 480 they take the full width.
 */
const column = { alignSelf: 'center', width: '100%', maxWidth: 480, paddingHorizontal: Spacing.L } as const;

/**
 * In `scrollContent`, `flexGrow` stretches a short message to the height of the scroll view,
 * without which `justifyContent` would have no room to centre it.
 */
const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  top: { alignItems: 'center', paddingTop: Spacing.MD },
  scrollContent: { flexGrow: 1, justifyContent: 'center' },
  message: { ...column, alignItems: 'center' },
  title: { ...ThemedFonts.SubH0, lineHeight: 30, marginTop: Spacing.LG, textAlign: 'center' },
  caption: { ...ThemedFonts.P1, marginTop: Spacing.MD, color: ThemedColors.textSecondary, textAlign: 'center' },
  buttons: { ...column, gap: Spacing.SM, paddingVertical: Spacing.L },
});
