/*
 * Turns the selection into the id and image pairs that `SelectionFooter` takes, and passes on
 * `close` as its done action.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { SelectionFooter } from '../addFlow/SelectionFooter';
import type { Selection } from './selection';

type Props = { selectedContent: Selection; close: () => void };

/** Says how much the creator has chosen. Hidden while that is nothing. */
export function AddedContentConfirmationFooter({ selectedContent, close }: Props) {
  const { t } = useTranslation();
  // Fixed when the footer mounts, so later renders report the same day.
  const [createdAt] = useState(() => new Date().toDateString());
  // An item without a `contentId` gets an empty id but still counts in the text.
  const content = selectedContent.map(({ contentId, thumbnailSrc }) => ({
    id: contentId ?? '',
    imageUrl: thumbnailSrc,
  }));
  return (
    <SelectionFooter
      content={content}
      text={t('Shop:addNewContent.footerContentSelected', { count: content.length })}
      onDone={close}
      interactionFeatures={{ createdAt, content: content.map(({ id }) => id) }}
    />
  );
}
