import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { showLostInput, useForm } from '@/modules/common';
import { useGroupChanges } from '../groups/useGroupChanges';
import type { GroupKind } from '../shared/GroupKind';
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

/**
 * The title of an existing group is saved when the field is left, or else together with the visibility: on phones a press
 * doesn't blur the field. A needed title can't be emptied: the stored one returns.
 */
export function useSavedTitle(kind: GroupKind, { id, title, active }: ProductGroup) {
  const { t } = useTranslation();
  const { edit, isDeleted } = useGroupChanges(kind);
  const isNeeded = groupKinds[kind].needsTitle && Boolean(title);
  const form = useForm({
    saved: { title: title ?? '', active: active ?? false },
    save: (_, changes) => edit(id, changes),
    validate: (values) => ({
      title: isNeeded && values.title === '' ? t('Shop:collection.title.error') : undefined,
    }),
    validateOnChange: true,
    autosave: 'form',
    hasOwnQueue: true,
    isObsolete: () => isDeleted(id),
    // An emptied title has a reason, and the stored one returns.
    onInputLost(reason) {
      if (reason === undefined) showLostInput(reason);
    },
  });
  const field = form.text('title');

  function restoreEmptied() {
    if (isNeeded && field.value === '') field.onChange(title ?? '');
  }

  return {
    field: {
      ...field,
      onBlur() {
        restoreEmptied();
        field.onBlur();
      },
    },
    /** Resolves to whether the group, with its title, was saved. */
    setActive(isActive: boolean): Promise<boolean> {
      restoreEmptied();
      form.commit('active', isActive);
      return form.submit();
    },
  };
}
