/*
 * Renders two buttons of equal width side by side, one to look at the product's page and one to
 * add the product. The caller owns the loading state and both handlers.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/**
 * isLoading locks the preview button as well, because the page it opens has an add button of its
 * own.
 */
type Props = { isLoading: boolean; onPreviewPress: () => void; onPress: () => void };

/** Buttons to look at a product's page, and to add the product. */
export function AddToShopWithPreview({ isLoading, onPreviewPress, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.row}>
      <Button
        type="outline"
        Icon={isLoading ? DisabledViewIcon : ViewIcon}
        title={t('Shop:add.product.viewButtonLabel')}
        disabled={isLoading}
        onPress={onPreviewPress}
        containerStyles={styles.button}
      />
      <Button
        title={t('Shop:product.addProduct')}
        isLoading={isLoading}
        disabled={isLoading}
        onPress={onPress}
        containerStyles={styles.button}
      />
    </View>
  );
}

/**
 * Both icons are defined outside the component to keep their identity, as React mounts a component
 * type afresh if it is a new one on each render.
 */
const ViewIcon = () => <Icon name="eye" size={18} />;
/**
 * The inactive colour is set here, in a second component, because the icons take no props that
 * could tell them about the disabled state.
 */
const DisabledViewIcon = () => <Icon name="eye" size={18} color={ThemedColors.iconInactive} />;

const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.SM },
  button: { flex: 1, alignSelf: 'stretch' },
});
