import { useRef } from 'react';
import { i18nInstance } from '@/i18n/language';
import { Dialog, useIsMounted, useWaiting } from '@/modules/common';
import type { SocialIconConfig } from '../../shared/socialIcons/getSocialIconsConfig';
import { useSocialIconChanges } from '../../shared/socialIcons/useSocialIconChanges';
import { useSocialIconField } from '../../shared/socialIcons/useSocialIconField';
import { closeSubStages } from '../AppearanceEditorStore';
import { trackIconRemoved, trackIconSaved } from './socialIconEvents';

const { t } = i18nInstance;

/** The field for a platform's icon, and its two buttons. */
export function useSocialIconEntry(icon: SocialIconConfig, title: string) {
  const { type, name, url: savedUrl } = icon;
  const { updateIcon } = useSocialIconChanges();
  const isOpen = useIsMounted();
  const isRemoved = useRef(false);
  const { field, isValid, submit } = useSocialIconField(icon, {
    onSaved: (saved) => trackIconSaved(saved, title, savedUrl === ''),
    isRemoved: () => isRemoved.current,
  });

  const removal = useWaiting(async () => {
    // At once: a name that has failed is given up when the icon leaves the list, before the removal resolves.
    isRemoved.current = true;
    const { data } = await updateIcon(
      { type, url: '', active: false },
      { onSaved: () => trackIconRemoved(type, title) },
    );
    isRemoved.current = Boolean(data);
    if (data && isOpen.current) closeSubStages();
  });

  return {
    field: { ...field, isEditable: !removal.isWaiting },
    // Not disabled while it saves: a press blurs the field first, and would then miss the button. Nor after a failure,
    // which may not happen again.
    canSave: (field.value !== '' || savedUrl !== '') && (!field.isInvalid || isValid),
    async save() {
      if ((await submit()) && isOpen.current) closeSubStages();
    },
    isRemoving: removal.isWaiting,
    askToRemove() {
      // On phones a press doesn't blur the field, whose text would be saved again when the page closes.
      field.onBlur();
      Dialog.show({
        title: t('Profile:editSocialIconStage.removeAlert.title', { social: name }),
        message: t('Profile:editSocialIconStage.removeAlert.message', { social: name }),
        buttons: [
          { text: t('Profile:editSocialIconStage.removeAlert.noCancel'), style: 'cancel' },
          {
            text: t('Profile:editSocialIconStage.removeAlert.yesRemove'),
            style: 'destructive',
            onPress: removal.run,
          },
        ],
      });
    },
  };
}
