/*
 * Lays out one preview: a row with an icon and a title, and below it whatever the caller nests
 * inside. The props type that `SmsPreview` takes also lives here.
 */
import type { PropsWithChildren } from 'react';
import { Text, View } from 'react-native';
import { Icon, type IconName } from '@/modules/common';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export type PreviewProps = { username: string; linkName: string };

/**
 * `title` is shown as it comes, so callers translate it first, as `SmsPreview` does with `t`.
 */
export function PreviewSection({ icon, title, children }: PropsWithChildren<{ icon: IconName; title: string }>) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Icon name={icon} size={20} />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  section: { gap: Spacing.SMD },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SM },
  title: ThemedFonts.SubH1,
});
