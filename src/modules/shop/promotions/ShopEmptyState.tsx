/*
 * Fills an empty shop's screen with one of three things: the offer to switch links, a card that
 * asks for a first product, or a list of first steps. The offer is checked first and replaces
 * everything else. Without one, the flag and the stored hint choose between card and steps. The
 * frame stays in its loading state until both the offer and the hint are settled, so neither
 * choice is made on half the answer.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { SectionFrame } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Spacing } from '@/theme/Sizes';
import { openGroup } from '../groups/openGroup';
import { hints } from '../shared/hints';
import { useCanApplyToShops } from '../shared/useCanApplyToShops';
import { useHint } from '../shared/useHint';
import { ApplyToShopsCard } from './ApplyToShopsCard';
import { PromotionCard } from './PromotionCard';
import { ShopEmptyStateAction } from './ShopEmptyStateAction';
import { SwitchLinksModal } from './SwitchLinksModal';
import { useSwitchLinksOffer } from './useSwitchLinksOffer';

/** A shop without products, collections and posts: the first steps, or an offer that comes before them. */
export function ShopEmptyState() {
  const { t } = useTranslation();
  const hasStore = useFlag('mobile_store_enabled');
  const canApply = useCanApplyToShops();
  const { offer, isLoading } = useSwitchLinksOffer();
  // Matters only with the store flag on. With it off the card shows even when the hint is no
  // longer visible, and gets no dismiss handler, since closing it would change nothing.
  const newUserCard = useHint(hints.newUserCard);
  // Has to come after all the hooks above, so that they run in the same order whether or not there
  // is an offer.
  if (offer) return <SwitchLinksModal {...offer} />;

  return (
    <SectionFrame isLoading={isLoading || !newUserCard.isKnown}>
      <ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {newUserCard.isVisible || !hasStore ? (
          <>
            {canApply && <ApplyToShopsCard />}
            <PromotionCard
              picture="addProducts"
              title={t('Shop:onboarding.newUserProductModal.title')}
              description={t(
                hasStore
                  ? 'Shop:onboarding.newUserProductModal.description'
                  : 'Shop:onboarding.newUserProductModal.descriptionWithoutShops',
              )}
              actions={[
                {
                  title: t('Shop:onboarding.newUserProductModal.buttonTitle'),
                  extraInteractionFeatures: { insightType: 'caught-up-card', id: 'caughtUpCard' },
                  type: 'primary',
                  onPress: addProduct,
                },
              ]}
              onDismiss={hasStore ? newUserCard.dismiss : undefined}
            />
          </>
        ) : (
          <View style={styles.actions}>
            {firstSteps.map((step) => (
              <ShopEmptyStateAction key={step.eventTitle} {...step} />
            ))}
          </View>
        )}
      </ScrollView>
    </SectionFrame>
  );
}

/**
 * Has to stand above firstSteps, which reads this value while the module loads. The component
 * reads it only when it renders.
 */
const addProduct = () => navigateTo(RootRoutes.AddProducts, { addMode: { type: 'myShop' } });

/**
 * Holds translation keys, not texts, because the translation hook can't run at module level. Each
 * eventTitle also serves as the React key in the list, so it has to be unique here.
 */
const firstSteps = [
  {
    title: 'ShopScreen:emptyState.postTitle',
    subtitle: 'ShopScreen:emptyState.postSubtitle',
    picture: 'addPost',
    eventTitle: 'EmptyStateAddPostButton',
    onPress: () => navigateTo(RootRoutes.AddNewUgc),
  },
  {
    title: 'ShopScreen:emptyState.collectionTitle',
    subtitle: 'ShopScreen:emptyState.collectionSubtitle',
    picture: 'addCollection',
    eventTitle: 'EmptyStateAddCollectionButton',
    onPress: () => openGroup('collection'),
  },
  {
    title: 'ShopScreen:emptyState.productTitle',
    subtitle: 'ShopScreen:emptyState.productSubtitle',
    picture: 'addProduct',
    eventTitle: 'EmptyStateAddProductButton',
    onPress: addProduct,
  },
] as const;

const styles = StyleSheet.create({
  content: { paddingTop: Spacing.MD },
  actions: { gap: Spacing.SM, paddingHorizontal: Spacing.MD, paddingBottom: Spacing.MD },
});
