/*
 * Shows the heading of the products with a subtitle that depends on whether there are any, and the
 * buttons for adding and editing. It decides nothing itself: the parent passes `isEmpty` and both
 * callbacks. While the group is empty both buttons are left out, so the parent has to offer
 * another way to add the first product.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = { isEmpty: boolean; onAdd: () => void; onEdit: () => void };

/** Stands above the products of a collection or post. */
export function ProductsHeader({ isEmpty, onAdd, onEdit }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.header}>
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {t('Shop:productsSection.title')}
        </Text>
        <Text style={styles.subtitle}>
          {t(isEmpty ? 'Shop:productsSection.subTitleWithoutProduct' : 'Shop:productsSection.subTitleWithProduct')}
        </Text>
      </View>
      {!isEmpty && (
        <View style={styles.buttons}>
          <HeaderAction icon={AddIcon} title={t('Shop:productsSection.addButton')} onPress={onAdd} />
          <HeaderAction icon={EditIcon} title={t('Shop:productsSection.editButton')} onPress={onEdit} />
        </View>
      )}
    </View>
  );
}

/**
 * `icon` is a component and is passed on uncalled; `Button` renders it.
 */
type HeaderActionProps = { icon: () => React.ReactElement; title: string; onPress: () => void };

function HeaderAction({ icon, title, onPress }: HeaderActionProps) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Button
      type="outline"
      Icon={icon}
      removeSpacing
      title={title}
      onPress={onPress}
      containerStyles={styles.button}
      titleStyles={styles.buttonTitle}
    />
  );
}

/**
 * Defined once outside the components. A function made anew in each render would be another
 * component type to React, which would then mount the icon again each time.
 */
const AddIcon = () => <Icon name="add" size={16} />;
const EditIcon = () => <Icon name="edit" size={16} />;

/**
 * The texts take the free width and may shrink, and the header wraps, so the buttons move to a
 * second line where both do not fit side by side.
 */
const themedStyles = ThemedStyleSheet.create({
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.SM, paddingTop: Spacing.SM },
  texts: { flexGrow: 1, flexShrink: 1, gap: Spacing.XS },
  title: ThemedFonts.H1,
  subtitle: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  buttons: { flexDirection: 'row', gap: Spacing.SM },
  button: { gap: Spacing.XS, minHeight: 40, paddingVertical: 0, paddingHorizontal: Spacing.SMD },
  buttonTitle: ThemedFonts.Button2,
});
