import type { SocialLinkInput } from '@/api/generated/types';
import { i18nInstance } from '@/i18n/language';
import { useTextField, withReason } from '@/modules/common';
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
  return useTextField({
    saved: savedUrl,
    validate: (url) => (url === '' ? undefined : validation(url)),
    validateOnChange: 'onceTouched',
    isTrimmed: true,
    isObsolete: isRemoved,
    hasOwnQueue: true,
    async save(url) {
      const icon = { type, url, active: url !== '' };
      const result = await updateIcon(icon, {
        // A new or an emptied icon would also change what the screen offers for it.
        isOptimistic: savedUrl !== '' && url !== '',
        onSaved: () => onSaved?.(icon),
        onFailed: () => undefined, // shown by the field
      });
      return withReason(result, t('Global:defaultErrorMessage'));
    },
  });
}
