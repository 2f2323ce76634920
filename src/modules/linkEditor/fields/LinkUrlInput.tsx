import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { InlineInput, useText } from '@/modules/common';
import type { Link } from '@/modules/links/shared/Link';
import { hasUnsafeUrl } from '@/modules/links/shared/rules/linkRules';
import { urlKeyboardType } from '@/platform/urlKeyboardType';
import { watchAccount } from '@/services/graphql/watchAccount';
import { useUpdateLinkUrlAndType } from './useUpdateLinkUrlAndType';

export function LinkUrlInput({ link }: { link: Link }) {
  const { t } = useTranslation();
  const { updateLinkAndType, updateType, isUnchecked } = useUpdateLinkUrlAndType(link);
  const knownTitle = useRef(link.title);
  const text = useText({ saved: link.url, save: (url) => updateLinkAndType(link.id, url, knownTitle.current) });
  const [startsEmpty] = useState(!link.url);

  // The stored URL, entered again, is no change to save, but it asks for another lookup.
  const wasEmptied = useRef(false);
  const [isAccountLeft] = useState(watchAccount);
  function leave() {
    const isLookupDue = wasEmptied.current || isUnchecked();
    if (isLookupDue && text.value && text.value === link.url && !isAccountLeft()) void updateType(link.id);
    wasEmptied.current = false;
  }
  const onUnmount = useEffectEvent(leave);
  useEffect(() => () => onUnmount(), []);

  return (
    <InlineInput
      {...text}
      onChange={(url) => {
        // Whoever types over the selected text leaves only the first character.
        if (url.length <= 1) wasEmptied.current = true;
        knownTitle.current = link.title;
        text.onChange(url);
      }}
      onBlur={() => {
        text.onBlur();
        leave();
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
