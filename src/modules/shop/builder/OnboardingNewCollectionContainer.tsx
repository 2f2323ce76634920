/*
 * Previews the picked products as a collection, takes its title and hands the products to
 * fillShop, with the collection or without it. Both buttons go through finish, which leaves the
 * builder only if the shop was filled and the account is still the same. The title belongs to the
 * parent, while the choice of an active collection is local to this step.
 */
import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, FloatingInput, ScreenFrame } from '@/modules/common';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { watchAccount } from '@/services/graphql/watchAccount';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShopIllustration } from '../shared/illustrations/ShopIllustration';
import { ProductSelectorStore, useProductSelectorStore } from '../stores/ProductSelectorStore';
import { CollectionPreviewComponent } from './CollectionPreviewComponent';
import { GuidedBuilderFooter, type BuilderStepProps } from './GuidedBuilderFooter';
import { GuidedBuilderTitle } from './GuidedBuilderTitle';

/** The products become the creator's first collection, or go to the shop one by one. */
export function OnboardingNewCollectionContainer({
  onNext,
  progress,
  title,
  onChangeTitle,
  fillShop,
}: BuilderStepProps) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Unlike the title, this is lost when the creator goes back: the step mounts again with an
  // active collection.
  const [active, setActive] = useState(true);
  const products = useProductSelectorStore(({ selectedProducts }) => selectedProducts);
  // A ref rather than state, because two taps can arrive before a new render, and the second would
  // still see the old state.
  const isFilling = useRef(false);
  // React calls watchAccount once, as the initial state's function, and keeps the function it
  // returns. The account is therefore watched from the moment this step mounts.
  const [isAccountLeft] = useState(watchAccount);

  /** Closes the builder once the shop has been filled. Until then the title and the products stay, for another try. */
  async function finish(choice: Record<string, string>, collection?: { title: string; active: boolean }) {
    // The second half of a double tap adds nothing.
    const { selectedProducts } = ProductSelectorStore.getState();
    if (isFilling.current || selectedProducts.length === 0) return;
    // Raised before the first await, so a second call in the same tick already finds it set.
    isFilling.current = true;
    EventTracking.trackEvent('GuidedShopBuildingCollectionChoiceMade', choice);
    const isFilled = await fillShop(selectedProducts, collection);
    // Lowered after a failed fill too, so that either button can be pressed again. The next try
    // may differ from the first, such as adding the products alone after the collection was
    // refused.
    isFilling.current = false;
    // After an account switch, going on would reset the selection and change the screen of the
    // account that is open now.
    if (!isFilled || isAccountLeft()) return;
    // As this is the last step, onNext resets the selected products and opens the Shop tab. The
    // navigation after it goes to the same tab, with the parameter for the toast added.
    onNext();
    navigateTo(HomeTabRoutes.Shop, { setOnboardingCompleted: true, displayProductsAddedToast: true });
  }

  // Publishing needs a title because it creates a collection. The other button passes no
  // collection, so it works with an empty title and the products are added as standalone ones.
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
            onPress={() => void finish({ buttonClicked: 'Publish', collectionTitle: title }, { title, active })}
          />
          <Button
            type="outline"
            fullWidth
            title={t('Shop:onboarding.guidedBuilder.newCollection.ditchButton')}
            onPress={() => void finish({ buttonClicked: 'Ditch' })}
          />
        </GuidedBuilderFooter>
      }
    >
      <GuidedBuilderTitle title={t('Shop:onboarding.guidedBuilder.newCollection.title')} />
      <CollectionPreviewComponent title={title} products={products} isActive={active} onChangeActive={setActive} />
      <FloatingInput
        type="whiteBackground"
        value={title}
        onChange={onChangeTitle}
        placeholder={t('Shop:onboarding.guidedBuilder.newCollection.inputPlaceholder')}
        aria-label={t('Shop:collection.title.placeholder')}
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
