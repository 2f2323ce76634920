/*
 * Draws a button in one of two looks that gives haptic feedback, runs the caller's callback and
 * then opens the screen for adding a link. Both looks share the same press handler.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, Haptics, Icon } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { FontFamily } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';

type Props = {
  /**
   * On by default; a caller that does its own spacing passes false.
   */
  bottomMargin?: boolean;
  /** Runs before the screen opens. */
  onPress?: () => void;
  /** The collection to add the link to. */
  parentId?: number;
  small?: boolean;
};

export function AddNewLinkButton({ bottomMargin = true, onPress, parentId, small = false }: Props) {
  const { t } = useTranslation();

  function addLink() {
    Haptics.medium();
    onPress?.();
    // Without a `parentId` the route still gets the key, with the value undefined.
    navigateTo(RootRoutes.AddNewLink, { parentId });
  }

  // `as const` keeps `type` a literal instead of a plain string when the object is spread into the
  // button.
  const variantProps = small
    ? ({ type: 'outline', title: t('LinksList:add'), Icon: AddIcon } as const)
    : ({ type: 'primary', title: t('LinksList:addNewLink'), fullWidth: true } as const);
  return (
    <Button
      {...variantProps}
      onPress={addLink}
      titleStyles={styles.title}
      containerStyles={[small && styles.small, bottomMargin && styles.spaced]}
    />
  );
}

const AddIcon = () => <Icon name="add" size={16} />;

const styles = StyleSheet.create({
  title: { fontFamily: FontFamily.Bold },
  small: { paddingVertical: Spacing.SMD },
  spaced: { marginBottom: Spacing.MD },
});
