/*
 * Offers a button that adds a collection and stays disabled, with a loading sign, until the adding
 * has ended either way.
 */
import { useState } from 'react';
import { useTranslation } from '../../../i18n/useTranslation';
import { Button } from '../../common/components/Button';
import { Haptics } from '../../common/components/Haptics';
import { Icon } from '../../common/icons/Icon';
import { useAddLink } from './changes/useAddLink';
import { LinkType } from './constants';

/** Puts an empty collection on top of the page. What goes wrong is told by the adding itself. */
export function AddNewGroupButton({ onPress }: { onPress?: () => void }) {
  const { t } = useTranslation();
  const { addNewLink } = useAddLink();
  const [isAdding, setIsAdding] = useState(false);

  async function addCollection() {
    Haptics.medium();
    // Runs before the adding starts, so the caller can't take it as a sign of success.
    onPress?.();
    setIsAdding(true);
    // Swallowing the rejection lets the next line run, or the button would stay disabled after a
    // failure.
    await addNewLink({ type: LinkType.Group }).catch(() => undefined);
    setIsAdding(false);
  }

  return (
    <Button
      type="outline"
      title={t('LinksList:addNewGroup')}
      Icon={AddIcon}
      isLoading={isAdding}
      disabled={isAdding}
      onPress={() => void addCollection()}
    />
  );
}

const AddIcon = () => <Icon name="add" size={16} />;
