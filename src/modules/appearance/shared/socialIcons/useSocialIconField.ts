import type { SocialLinkInput } from '@/api/generated/types';
import { i18nInstance } from '@/i18n/language';
import { Toast, useForm, useIsMounted } from '@/modules/common';
import { reasonOf } from '@/modules/links/shared/changes/errorToasts';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import type { SocialPlatform } from './socialPlatforms';
import { useSocialIconChanges } from './useSocialIconChanges';

const { t } = i18nInstance;

type Icon = Pick<SocialPlatform, 'type' | 'validation'> & {
  /** As the creator enters it, or "". */
  url: string;
};

type Options = {
  onSaved?: (icon: SocialLinkInput) => void;
  /** Whether the icon was removed by other means. An invalid text is then dropped without a message. */
  isRemoved?: () => boolean;
};

/** The field for a platform's icon, which saves on blur and on unmount. An empty one removes the icon. */
export function useSocialIconField({ type, validation, url: savedUrl }: Icon, { onSaved, isRemoved }: Options = {}) {
  const { updateIcon } = useSocialIconChanges();
  const isOpen = useIsMounted();

  const form = useForm({
    saved: { url: savedUrl },
    autosave: 'field',
    hasOwnQueue: true,
    validateOnChange: 'onceTouched',
    validate: ({ url }) => ({ url: url === '' ? undefined : validation(url) }),
    async save({ url }) {
      const icon = { type, url, active: url !== '' };
      const { data, error } = await updateIcon(icon, {
        // A new or an emptied icon would also change what the screen offers for it.
        isOptimistic: savedUrl !== '' && url !== '',
        onSaved: () => onSaved?.(icon),
        // Shown at the field, as long as that is there.
        onFailed: () => !isOpen.current && defaultErrorHandler(),
      });
      if (data || !error) return Boolean(data);
      return { messages: { url: reasonOf(error) ?? t('Global:defaultErrorMessage') } };
    },
    onInputLost() {
      if (isRemoved?.()) return;
      const message = validation(form.values.url) ?? form.message('url');
      Toast.show({ type: 'error', title: t('Global:warning'), message });
    },
  });

  return {
    form,
    isOpen,
    field: {
      ...form.text('url'),
      // Keyboards add a blank after a suggestion, which would fail the check unseen.
      onChange: (text: string) => form.set('url', text.trim()),
      isLoading: form.isSaving(),
    },
  };
}
