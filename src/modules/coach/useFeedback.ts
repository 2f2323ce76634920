/*
 * Sends a positive or negative rating for one answer and tells which one to show as selected. A
 * press is tracked and becomes the selection at once, before the service has replied. A toast then
 * reports success or failure.
 */
import { useState } from 'react';
import { AddFeedbackDocument } from '@/api/generated/operations';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { Toast } from '@/modules/common';
import { createQueue } from '@/services/graphql/queue';
import { useSaveChange } from '@/services/graphql/useSaveChange';

export type Feedback = 'positive' | 'negative';

/**
 * Maps the two choices to the rating that is sent and the title that is tracked.
 */
const feedbackTable = {
  positive: { title: 'Positive feedback', rating: 5 },
  negative: { title: 'Negative feedback', rating: 1 },
} as const;

/** It has nothing to refetch: no query returns a rating. */
const feedbackQueue = createQueue({ refetch: () => Promise.resolve() });

/** Rates an answer. Every press is sent, also a repeated one. */
export function useFeedback(questionId: string) {
  const { t } = useTranslation();
  const save = useSaveChange();
  const [accepted, setAccepted] = useState<Feedback>();
  const [pending, setPending] = useState<readonly Feedback[]>([]);

  async function send(feedback: Feedback): Promise<void> {
    const { title, rating } = feedbackTable[feedback];
    EventTracking.trackEvent('ScreenInteracted', {
      interactionType: 'Send Feedback Button Pressed',
      interactionFeatures: { title, questionId, rating },
    });
    // Presses are kept in a list, since another one can come before the first is saved.
    setPending((earlier) => [...earlier, feedback]);
    await save({
      mutation: AddFeedbackDocument,
      variables: { feedback: { questionId, rating } },
      queue: feedbackQueue,
      // Only a saved rating becomes the accepted one, so a failure leaves the earlier choice in
      // place.
      onSaved: () => {
        setAccepted(feedback);
        Toast.show({ type: 'success', title: t('CreatorCoachScreen:chat.feedbackSuccess'), timeToDismiss: 3000 });
      },
      onFailed: () =>
        Toast.show({ type: 'error', title: t('CreatorCoachScreen:chat.feedbackError'), timeToDismiss: 3000 }),
    });
    // Removes the oldest pending press, whether it was saved or failed.
    setPending(([, ...later]) => later);
  }

  // The latest pending press wins over the accepted rating. With "positive" accepted, pressing
  // "negative" shows "negative" at once, and if saving fails the selection returns to "positive".
  return { selected: pending.at(-1) ?? accepted, sendFeedback: (feedback: Feedback) => void send(feedback) };
}
