import { useEffect, useRef } from 'react';
import { i18nInstance } from '@/i18n/language';
import { Dialog, Toast, useForm, useWaiting } from '@/modules/common';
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
  const isRemoved = useRef(false);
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
        // A new or an emptied icon would also change the page's title and buttons.
        isOptimistic: savedUrl !== '' && url !== '',
        onSaved: () => trackIconSaved(icon, title, savedUrl === ''),
        // Shown at the field, as long as that is there.
        onFailed: () => !isOpen.current && defaultErrorHandler(),
      });
      if (data || !error) return Boolean(data);
      return { messages: { url: reasonOf(error) ?? t('Global:defaultErrorMessage') } };
    },
    onInputLost() {
      if (isRemoved.current) return;
      const message = validation(form.values.url) ?? form.message('url');
      Toast.show({ type: 'error', title: t('Global:warning'), message });
    },
  });
  const { isInvalid, ...field } = form.text('url');

  const removal = useWaiting(async () => {
    const { data } = await updateIcon(
      { type, url: '', active: false },
      { onSaved: () => trackIconRemoved(type, title) },
    );
    isRemoved.current = Boolean(data);
    if (data && isOpen.current) closeSubStages();
  });

  return {
    field: {
      ...field,
      // Keyboards add a blank after a suggestion, which would fail the check unseen.
      onChange: (text: string) => form.set('url', text.trim()),
      isInvalid,
      isLoading: form.isSaving(),
      isEditable: !removal.isWaiting,
    },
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
          {
            text: t('Profile:editSocialIconStage.removeAlert.yesRemove'),
            style: 'destructive',
            // The dialog outlives an account switch, which closes the page.
            onPress: () => isOpen.current && removal.run(),
          },
        ],
      });
    },
  };
}
