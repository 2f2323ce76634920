import { Keyboard } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useForm } from '@/modules/common';
import type { ShortLink } from '../ShortLinkStore';
import { parseShortPath } from '../shortLinkUrls';
import { getAvailabilityMessage, getFormatMessage } from './pathRules';
import { useAvailabilityWhileTyping, useIsPathAvailable } from './useIsPathAvailable';
import { useUpdateShortLinkPath } from './useUpdateShortLinkPath';

/** The path field and its Save button. Availability is checked while typing, and once more on saving. */
export function usePathForm(shortLink: ShortLink | undefined) {
  const { t } = useTranslation();
  const { isPathAvailable } = useIsPathAvailable();
  const { updateShortLinkPath } = useUpdateShortLinkPath();
  const { status, check } = useAvailabilityWhileTyping();
  const currentPath = parseShortPath(shortLink?.sourceUrl);

  const form = useForm({
    saved: { path: currentPath ?? '' },
    // The other rules wait for Save. This one can't: an unchanged form doesn't call `save`.
    validate: ({ path }) => ({
      path: path === currentPath ? t('ShareLinkScreens:validation.notOneOfMessage') : undefined,
    }),
    validateOnChange: true,
    async save({ path }) {
      if (!shortLink) return false;
      const message = getFormatMessage(t, path) ?? getAvailabilityMessage(t, await isPathAvailable(path));
      if (message) return { messages: { path: message } };
      const result = await updateShortLinkPath(shortLink.uuid, path);
      Keyboard.dismiss();
      return result;
    },
  });

  const { value, isInvalid, invalidMessage } = form.text('path');
  // A check that failed says nothing against the path, so it can be saved again as it is.
  const isRejected = isInvalid && invalidMessage !== getAvailabilityMessage(t, 'unknown');
  const objection = status === 'taken' || status === 'unknown' ? getAvailabilityMessage(t, status) : undefined;
  return {
    input: {
      value,
      isInvalid: isInvalid || objection !== undefined,
      invalidMessage: isInvalid ? invalidMessage : objection,
      isLoading: status === 'checking',
      hasTick: status === 'free' && !isInvalid,
      hasCross: objection !== undefined,
      onChange(path: string) {
        form.set('path', path);
        check(path);
      },
    },
    isSaving: form.isSaving(),
    canSave: value !== '' && status === 'free' && !isRejected && !form.isSaving(),
    save: () => void form.submit(),
  };
}
