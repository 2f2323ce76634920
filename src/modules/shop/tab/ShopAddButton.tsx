/*
 * Draws one button at the bottom of whatever contains it, and on a press reports the event before
 * it opens a menu. The showProductMenu prop chooses that menu: the flow of startAddingProducts, or
 * the default screen of the bottom sheet store. One flag picks the colours, and the other is only
 * handed on to startAddingProducts.
 */
import { StyleSheet, View } from 'react-native';
import { useFlag } from '@/core/flags/useFlag';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { AnimatedButton, Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { startAddingProducts } from '../myProducts/startAddingProducts';
import { ShopBottomSheetStore } from '../stores/ShopBottomSheetStore';

type Props = {
  /** Adds only products, to the creator's own. */
  showProductMenu?: boolean;
};

/** Floats over a tab of the shop, and opens the menu of what can be added. */
export function ShopAddButton({ showProductMenu = false }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const isBlack = useFlag('black_button_primary');
  const hasCatalogue = useFlag('mobile_store_enabled');
  const title = t('Shop:add.buttonLabel');

  function openMenu() {
    // Both menus send the same event, and showProductMenu tells them apart. The title is the
    // translated label, so it differs by language.
    EventTracking.trackEvent('ScreenInteracted', {
      interactionType: 'Button',
      interactionFeatures: { title, id: 'Add', showProductMenu },
    });
    // The store is read at the press and not subscribed to, as nothing drawn here depends on it.
    if (showProductMenu) startAddingProducts(hasCatalogue);
    else ShopBottomSheetStore.getState().navigate({ type: 'default' });
  }

  return (
    <View style={staticStyles.overlay}>
      <AnimatedButton
        label={title}
        icon={<Icon name="add" size={16} color={isBlack ? blackButtonColor : ThemedColors.iconLinkEditorSelected} />}
        onPress={openMenu}
        style={[styles.button, isBlack && styles.blackButton]}
        textStyle={[styles.label, isBlack && styles.blackButtonLabel]}
      />
    </View>
  );
}

/** That button is white in the dark scheme. */
const blackButtonColor = ThemedColors.textOnBackground;

/**
 * The overlay covers its whole parent, and box-none lets touches outside the button through to the
 * list below. The bottom has to follow the spread, which would set it back to 0.
 */
const staticStyles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    bottom: Spacing.MD,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
});

const themedStyles = ThemedStyleSheet.create({
  button: {
    borderWidth: 1,
    borderColor: ThemedColors.textOnLightContainer,
    backgroundColor: ThemedColors.buttonPrimaryFill,
  },
  blackButton: { backgroundColor: ThemedColors.buttonNewPrimaryFill },
  label: { color: ThemedColors.textOnLightContainer },
  blackButtonLabel: { color: blackButtonColor },
});
