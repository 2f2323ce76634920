import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useTextField } from '@/modules/common';
import type { GroupKind } from '@/navigation/routes/shopParameters';
import { useGroupChanges } from '../groups/useGroupChanges';
import type { ProductGroup } from '../storefront/storefrontCache';
import { groupKinds } from './groupKinds';

/** The title of a new group, which is sent when that is created. The message shows until the field is left. */
export function useNewTitle(kind: GroupKind, initialTitle: string) {
  const { t } = useTranslation();
  const { needsTitle } = groupKinds[kind];
  const [title, setTitle] = useState(initialTitle);
  const [isMissing, setIsMissing] = useState(false);

  /** Returns whether there is a title to publish under, and shows the message if not. */
  function check(text = title): boolean {
    const isValid = !needsTitle || text !== '';
    setIsMissing(!isValid);
    return isValid;
  }

  const field = {
    value: title,
    onChange(text: string) {
      setTitle(text);
      check(text);
    },
    onBlur: () => setIsMissing(false),
    isInvalid: isMissing,
    invalidMessage: t('Shop:collection.title.error'),
  };
  return { title, field, check };
}

/** The title of an existing group, saved when the field is left. A needed one can't be emptied: the stored title returns. */
export function useSavedTitle(kind: GroupKind, { id, title }: ProductGroup) {
  const { t } = useTranslation();
  const { edit } = useGroupChanges(kind);
  const isNeeded = groupKinds[kind].needsTitle && Boolean(title);
  const { field, submit } = useTextField({
    saved: title,
    save: (text) => edit(id, { title: text }),
    validate: (text) => (isNeeded && text === '' ? t('Shop:collection.title.error') : undefined),
    validateOnChange: true,
    hasOwnQueue: true,
    isObsolete: () => true,
  });

  function onBlur() {
    if (isNeeded && field.value === '') field.onChange(title ?? '');
    field.onBlur();
  }

  return { field: { ...field, onBlur }, submit };
}
