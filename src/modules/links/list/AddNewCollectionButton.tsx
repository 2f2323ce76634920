import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, Haptics, Icon, useHoldIfVisible, useWaiting } from '@/modules/common';
import { FontSize } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { useCreateLink } from '../shared/changes/useCreateLink';
import { LinkType } from '../shared/constants';
import { trackLinkAdded } from '../shared/events/trackLinkAdded';

/** Adds an empty collection at the top of the page. `createLink` shows its own error toast. */
export function AddNewCollectionButton({ onPress }: { onPress?: () => void }) {
  const { t } = useTranslation();
  const createLink = useCreateLink();
  const holdPresses = useHoldIfVisible();
  const { isWaiting: isAdding, run: addCollection } = useWaiting(async () => {
    Haptics.medium();
    onPress?.();
    const collection = await createLink({ type: LinkType.Group });
    if (!collection) return;
    trackLinkAdded(collection);
    holdPresses();
  });

  return (
    <Button
      type="outline"
      title={t('LinksList:addNewGroup')}
      Icon={AddIcon}
      isLoading={isAdding}
      disabled={isAdding}
      onPress={addCollection}
      titleStyles={styles.title}
      containerStyles={styles.button}
    />
  );
}

const AddIcon = () => <Icon name="add" size={16} />;

// Smaller than the primary add-link button, and the same size as the archive button next to it.
const styles = StyleSheet.create({
  button: { minHeight: 44, paddingVertical: Spacing.SM, paddingLeft: Spacing.SMD },
  title: { fontSize: FontSize.Small },
});
