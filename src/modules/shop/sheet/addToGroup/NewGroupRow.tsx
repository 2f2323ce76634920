/*
 * Renders the row that leads from the sheet to the editor of a new group. The kind picks the label
 * and the editor's route, and the product travels along as the first content. The press builds a
 * navigation action and leaves it to closeSheetAndThen to run it.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { Text } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, PressableHighlight } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { GroupKind } from '../../shared/GroupKind';
import type { ShopProduct } from '../../shared/ShopProduct';
import { closeSheetAndThen } from '../rnNavigate';

/**
 * Label and route stand together, so that a kind can't open the editor of the other.
 */
const byKind = {
  collection: { label: 'Shop:add.product.addModal.newCollection', editor: RootRoutes.ShopCollection },
  post: { label: 'Shop:add.product.addModal.newPost', editor: RootRoutes.ShopPost },
} as const;

/** Opens the editor of a new collection or post that starts with the product. */
export function NewGroupRow({ kind, product }: { kind: GroupKind; product: ShopProduct }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const navigation = useNavigation();
  const { label, editor } = byKind[kind];

  function create() {
    // The sheet may be open over another new one, which `navigate` would return to.
    const open = StackActions.push(editor, { contents: { products: [product], media: [] } });
    // The action and the navigation object are captured beforehand, so the callback needs nothing
    // from the sheet's views, which may be gone by then.
    closeSheetAndThen(() => navigation.dispatch(open));
  }

  return (
    <PressableHighlight onPress={create} style={styles.row}>
      <Text style={styles.label}>{t(label)}</Text>
      <Icon name="add" size={20} color={ThemedColors.textHyperlink} />
    </PressableHighlight>
  );
}

/**
 * The label takes the free width and so pushes the icon to the far edge.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MD, minHeight: 48, paddingHorizontal: Spacing.MD },
  label: { ...ThemedFonts.P1, flex: 1, color: ThemedColors.textHyperlink },
});
