import { useEffect, useRef } from 'react';
import { i18nInstance } from '@/i18n/language';
import { Dialog, useForm, useWaiting } from '@/modules/common';
import { reasonOf } from '@/modules/links/shared/changes/errorToasts';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import type { SocialIconConfig } from '../../shared/socialIcons/getSocialIconsConfig';
import { useSocialIconChanges } from '../../shared/socialIcons/useSocialIconChanges';
import { closeSubStages } from '../AppearanceEditorStore';
import { trackIconRemoved, trackIconSaved } from './socialIconEvents';

const { t } = i18nInstance;

/** The field for a platform's icon, which saves on blur, and its two buttons. */
export function useSocialIconEntry({ type, name, url: savedUrl, validation }: SocialIconConfig, title: string) {
  const { updateIcon } = useSocialIconChanges();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const form = useForm({
    saved: { url: savedUrl },
    autosave: 'field',
    hasOwnQueue: true,
    validateOnChange: 'onceTouched',
    validate: ({ url }) => ({ url: url === '' ? undefined : validation(url) }),
    async save({ url }) {
      const icon = { type, url, active: url !== '' };
      const { data, error } = await updateIcon(icon, {
        onSaved: () => trackIconSaved(icon, title, savedUrl === ''),
        // Shown at the field, as long as that is there.
        onFailed: () => !isOpen.current && defaultErrorHandler(),
      });
      if (data || !error) return Boolean(data);
      return { messages: { url: reasonOf(error) ?? t('Global:defaultErrorMessage') } };
    },
  });
  const { isInvalid, ...field } = form.text('url');

  const removal = useWaiting(async () => {
    const { data } = await updateIcon(
      { type, url: '', active: false },
      { onSaved: () => trackIconRemoved(type, title) },
    );
    if (data && isOpen.current) closeSubStages();
  });

  return {
    field: { ...field, isInvalid, isLoading: form.isSaving() },
    // Not disabled while it saves: a press blurs the field first, and would then miss the button. Nor after a failure,
    // which may not happen again.
    canSave: (field.value !== '' || savedUrl !== '') && (!isInvalid || form.isValid),
    async save() {
      if ((await form.submit()) && isOpen.current) closeSubStages();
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
          { text: t('Profile:editSocialIconStage.removeAlert.yesRemove'), style: 'destructive', onPress: removal.run },
        ],
      });
    },
  };
}
