import type { PropsWithChildren } from 'react';
import { Text, View } from 'react-native';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { PanelText } from './PanelText';

type Props = PropsWithChildren<{ title?: string; description?: string; helpUrl?: string }>;

/** A group of controls under a heading. A panel returns its sections in a fragment, and `ConfigPanel` spaces them. */
export function PanelSection({ title, description, helpUrl, children }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.section}>
      {title || description ? (
        <View style={styles.heading}>
          {title ? (
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
          ) : null}
          {description ? <PanelText helpUrl={helpUrl}>{description}</PanelText> : null}
        </View>
      ) : null}
      {children}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  section: { gap: Spacing.SMD },
  heading: { gap: Spacing.XS },
  title: { ...ThemedFonts.SubH2, lineHeight: ThemedFonts.P2.lineHeight },
});
