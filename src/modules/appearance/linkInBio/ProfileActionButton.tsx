/*
 * Draws one tile of a row of actions, with an asset above its title, and the whole content can be
 * pressed. Each tile has flex 1, so tiles in a row share the width equally whatever their titles,
 * and a title that is too long is cut to one line.
 */
import type { ReactElement } from 'react';
import { Text, View } from 'react-native';
import { PressableHighlight } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = { asset: ReactElement; title: string; onPress: () => void };

export function ProfileActionButton({ asset, title, onPress }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    // The background is on a wrapper, so that the press highlight shows above it on every platform.
    <View style={styles.tile}>
      <PressableHighlight onPress={onPress} style={styles.content}>
        {asset}
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </PressableHighlight>
    </View>
  );
}

/**
 * The tile has to hide its overflow: the pressable inside has no radius, and its highlight would
 * otherwise fill the rounded corners.
 */
const themedStyles = ThemedStyleSheet.create({
  tile: { flex: 1, borderRadius: BorderRadiuses.MML, overflow: 'hidden', backgroundColor: ThemedColors.container },
  content: { alignItems: 'center', gap: Spacing.XS, paddingVertical: Spacing.SMD, paddingHorizontal: Spacing.SM },
  title: { ...ThemedFonts.P1, fontFamily: FontFamily.SemiBold },
});
