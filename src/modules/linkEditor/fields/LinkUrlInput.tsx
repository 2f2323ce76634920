import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { InlineInput, useText } from '@/modules/common';
import type { Link } from '@/modules/links/shared/Link';
import { hasUnsafeUrl } from '@/modules/links/shared/rules/linkRules';
import { urlKeyboardType } from '@/platform/urlKeyboardType';
import { useUpdateLinkUrlAndType } from './useUpdateLinkUrlAndType';

export function LinkUrlInput({ link }: { link: Link }) {
  const { t } = useTranslation();
  const { updateLinkAndType } = useUpdateLinkUrlAndType(link);
  const text = useText({ saved: link.url, save: (url) => updateLinkAndType(link.id, url) });
  const [startsEmpty] = useState(!link.url);
  return (
    <InlineInput
      {...text}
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
