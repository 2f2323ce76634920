import { useState } from 'react';
import { Text, View } from 'react-native';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, FloatingInput, ScreenFrame } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShopIllustration } from '../shared/illustrations/ShopIllustration';
import { ProductSelectorStore, useProductSelectorStore } from '../stores/ProductSelectorStore';
import { CollectionPreviewComponent } from './CollectionPreviewComponent';
import { GuidedBuilderFooter, type BuilderStepProps } from './GuidedBuilderFooter';
import { GuidedBuilderTitle } from './GuidedBuilderTitle';
import { useFillShop } from './useFillShop';

/** The products become the creator's first collection, or go to the shop one by one. */
export function OnboardingNewCollectionContainer({ onNext, progress }: BuilderStepProps) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const [title, setTitle] = useState('');
  const [active, setActive] = useState(true);
  const products = useProductSelectorStore(({ selectedProducts }) => selectedProducts);
  const fillShop = useFillShop();

  function finish(choice: Record<string, string>, collection?: { title: string; active: boolean }) {
    // Closing the builder empties the selection: the second half of a double tap adds nothing.
    const { selectedProducts } = ProductSelectorStore.getState();
    if (selectedProducts.length === 0) return;
    EventTracking.trackEvent('GuidedShopBuildingCollectionChoiceMade', choice);
    void fillShop(selectedProducts, collection);
    onNext();
  }

  return (
    <ScreenFrame
      hasFooterDivider
      contentContainerStyle={styles.content}
      footer={
        <GuidedBuilderFooter progress={progress}>
          <Button
            type="primaryAlt"
            fullWidth
            title={t('Shop:onboarding.guidedBuilder.newCollection.publishButton')}
            disabled={title === ''}
            onPress={() => finish({ buttonClicked: 'Publish', collectionTitle: title }, { title, active })}
          />
          <Button
            type="outline"
            fullWidth
            title={t('Shop:onboarding.guidedBuilder.newCollection.ditchButton')}
            onPress={() => finish({ buttonClicked: 'Ditch' })}
          />
        </GuidedBuilderFooter>
      }
    >
      <GuidedBuilderTitle title={t('Shop:onboarding.guidedBuilder.newCollection.title')} />
      <CollectionPreviewComponent title={title} products={products} isActive={active} onChangeActive={setActive} />
      <FloatingInput
        type="whiteBackground"
        value={title}
        onChange={setTitle}
        placeholder={t('Shop:onboarding.guidedBuilder.newCollection.inputPlaceholder')}
        accessibilityLabel={t('Shop:collection.title.placeholder')}
        autoCorrect
      />
      <View style={styles.idea}>
        <ShopIllustration name="collectionIdea" width={36} />
        <Text style={styles.description}>{t('Shop:onboarding.guidedBuilder.newCollection.description')}</Text>
      </View>
    </ScreenFrame>
  );
}

const themedStyles = ThemedStyleSheet.create({
  content: { gap: Spacing.MD, padding: Spacing.MD, paddingTop: 0 },
  idea: { alignItems: 'center', gap: Spacing.SM, marginTop: Spacing.SM },
  description: { ...ThemedFonts.P2, color: ThemedColors.textSecondary, textAlign: 'center' },
});
