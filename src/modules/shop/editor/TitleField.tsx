/*
 * Shows a labelled input for the title of a collection and an inline one for the caption of a
 * post. Both are controlled: the text and its validity come from the parent.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { FloatingInput, InlineInput } from '@/modules/common';
import type { GroupKind } from '../shared/GroupKind';

/**
 * The same props go unchanged to either input, so a new one has to suit both `FloatingInput` and
 * `InlineInput`.
 */
export type TitleFieldProps = {
  value: string;
  onChange: (text: string) => void;
  onBlur: () => void;
  isInvalid: boolean;
  invalidMessage?: string;
};

/** The title of a collection, or the caption of a post. */
export function TitleField({ kind, ...field }: TitleFieldProps & { kind: GroupKind }) {
  const { t } = useTranslation();
  if (kind === 'collection') {
    return <FloatingInput label={t('Shop:collection.title.placeholder')} {...field} />;
  }
  return (
    <InlineInput
      type="description"
      placeholder={t('Shop:post.title.placeholder')}
      editButtonText={t('Shop:post.title.editButton')}
      {...field}
    />
  );
}
