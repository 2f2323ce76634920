import { useState } from 'react';
import { Text } from 'react-native';
import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SelectedContentImages } from '../shared/SelectedContentImages';
import type { Selection } from './selection';

type Props = { selectedContent: Selection; close: () => void };

/** Says how much the creator has chosen. Hidden while that is nothing. */
export function AddedContentConfirmationFooter({ selectedContent, close }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const [createdAt] = useState(() => new Date().toDateString());
  if (selectedContent.length === 0) return null;
  const ids = selectedContent.map(({ contentId }) => contentId ?? '');
  return (
    <Animated.View
      entering={SlideInDown}
      exiting={SlideOutDown}
      style={[styles.footer, { paddingBottom: bottom + Spacing.MD }]}
    >
      <SelectedContentImages
        content={selectedContent.map(({ thumbnailSrc }, index) => ({ id: ids[index] ?? '', imageUrl: thumbnailSrc }))}
      />
      <Text style={styles.count}>
        {t('Shop:addNewContent.footerContentSelected', { count: selectedContent.length })}
      </Text>
      <Button
        title={t('Shop:add.product.addedProductsFooter.doneButton')}
        onPress={close}
        extraInteractionFeatures={{ eventTitle: 'AddProduct', createdAt, content: ids }}
      />
    </Animated.View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.MD,
    padding: Spacing.MD,
    borderTopWidth: 1,
    borderColor: ThemedColors.buttonSecondaryBorder,
    backgroundColor: ThemedColors.buttonSecondaryFill,
  },
  count: { ...ThemedFonts.SubH1, flex: 1 },
});
