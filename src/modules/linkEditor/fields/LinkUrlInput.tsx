/*
 * Edits a link's URL and saves a new one through `updateLinkAndType`, which also looks up the page
 * behind it. If the field is left with the stored URL in it, by blur or by leaving the screen, the
 * lookup is repeated instead; that does nothing when the URL has already been looked up.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { InlineInput, useText } from '@/modules/common';
import type { Link } from '@/modules/links/shared/Link';
import { hasUnsafeUrl } from '@/modules/links/shared/rules/linkRules';
import { urlKeyboardType } from '@/platform/urlKeyboardType';
import { useIsLinkDeleted } from '../useIsLinkDeleted';
import { useUpdateLinkUrlAndType } from './useUpdateLinkUrlAndType';

export function LinkUrlInput({ link }: { link: Link }) {
  const { t } = useTranslation();
  const { updateLinkAndType, repeatLookup } = useUpdateLinkUrlAndType(link);
  // The link's title at the last change of the URL. If it was "Shop" then and is "My shop" when
  // the save runs, the user's title stays and the page's title is dropped.
  const knownTitle = useRef(link.title);
  const text = useText({
    saved: link.url,
    save: (url) => updateLinkAndType(link.id, url, knownTitle.current),
    isObsolete: useIsLinkDeleted(link.id),
    hasOverlay: true,
  });
  // Fixed at the first render, so `autoFocus` doesn't change once a URL is saved or emptied.
  const [startsEmpty] = useState(!link.url);

  // The stored URL, entered again, is no change to save.
  function lookUpAgain() {
    if (text.value === link.url) void repeatLookup();
  }
  /** Leaving the screen doesn't blur the field. */
  const isEdited = useRef(false);
  // An effect event reads the latest text and link. The cleanup below is created once, and a plain
  // function in it would compare the values of the first render.
  const onUnmount = useEffectEvent(() => {
    if (isEdited.current) lookUpAgain();
  });
  useEffect(() => () => onUnmount(), []);

  return (
    <InlineInput
      {...text}
      onChange={(url) => {
        isEdited.current = true;
        knownTitle.current = link.title;
        text.onChange(url);
      }}
      onBlur={() => {
        // A blur does the lookup itself, so an unmount after it must not start a second one.
        isEdited.current = false;
        text.onBlur();
        lookUpAgain();
      }}
      type="description"
      autoFocus={startsEmpty}
      isInvalid={text.isInvalid || hasUnsafeUrl(link)}
      placeholder={t('LinkEditor:placeholderUrl')}
      editButtonText={t('LinkEditor:EditUrlPencil')}
      keyboardType={urlKeyboardType}
      textContentType="URL"
      autoCapitalize="none"
      autoCorrect={false}
      spellCheck={false}
    />
  );
}
