import { useState } from 'react';
import { Text, View } from 'react-native';
import { BackButton, CloseButton } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShopBottomSheetStore } from '../stores/ShopBottomSheetStore';

type Props = {
  title: string;
  withBorder?: boolean;
  /** Offers the way back instead of closing, if another screen of the sheet came before. */
  withBackButton?: boolean;
};

export function ShopMenuHeader({ title, withBorder = false, withBackButton = false }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // As the view opened: the header shouldn't change while the sheet closes.
  const [{ previousScreen, navigate }] = useState(ShopBottomSheetStore.getState);
  const returns = withBackButton && previousScreen !== null;
  return (
    <View style={[styles.header, withBorder && styles.border]}>
      {returns && (
        <View style={styles.side}>
          <BackButton onPress={() => navigate(previousScreen)} />
        </View>
      )}
      <Text accessibilityRole="header" style={returns ? styles.centred : styles.title}>
        {title}
      </Text>
      {returns ? <View style={styles.side} /> : <CloseButton onPress={() => navigate(null)} />}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    paddingLeft: Spacing.MD,
    // The close button has a margin of its own.
    paddingRight: Spacing.SMD,
    backgroundColor: ThemedColors.container,
  },
  border: { borderBottomWidth: 1, borderBottomColor: ThemedColors.border },
  side: { width: 40 },
  title: { ...ThemedFonts.H1, flex: 1, lineHeight: 26 },
  centred: { ...ThemedFonts.Nav1, flex: 1, lineHeight: 22, textAlign: 'center' },
});
