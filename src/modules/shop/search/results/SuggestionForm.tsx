/*
 * A text field that starts with the failed search, and a button that sends its text through
 * useSaveChange. isSending holds while the mutation runs, isSubmitted once it is saved, and either
 * one locks both the field and the button. isSubmitted is never set back, so another suggestion
 * needs a newly mounted form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SubmitCommerceProductNotFoundFeedbackDocument } from '@/api/generated/operations';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, MultilineInput, useWaiting } from '@/modules/common';
import { createQueue } from '@/services/graphql/queue';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { Spacing } from '@/theme/Sizes';

/** It has nothing to refetch: no query returns a suggestion. */
const suggestionQueue = createQueue({ refetch: () => Promise.resolve() });

/** Sends one suggestion. It can be sent again if that fails. */
export function SuggestionForm({ query }: { query: string }) {
  const { t } = useTranslation();
  const save = useSaveChange();
  // query is just the initial value. A later change of the prop doesn't reach the field, which is
  // why the parent remounts the form for another search.
  const [feedbackText, setFeedbackText] = useState(query);
  const [isSubmitted, setIsSubmitted] = useState(false);
  // The account is read inside the callback, so it is the one selected at the time of sending and
  // not at the time of rendering.
  const { isWaiting: isSending, run: submit } = useWaiting(() =>
    save({
      mutation: SubmitCommerceProductNotFoundFeedbackDocument,
      variables: { input: { accountUuid: selectedAccountUuid(), feedbackText } },
      queue: suggestionQueue,
      // Just an explicit false counts as not saved. A null result passes too, as undefined !==
      // false is true.
      isSaved: ({ submitCommerceProductNotFoundFeedback: result }) => result?.success !== false,
      onSaved: () => setIsSubmitted(true),
    }),
  );
  return (
    <View style={styles.form}>
      <MultilineInput
        aria-label={t('Shop:catalog.noSearchResultsDescription')}
        value={feedbackText}
        onChange={setFeedbackText}
        isEditable={!isSending && !isSubmitted}
      />
      <Button
        fullWidth
        title={t(isSubmitted ? 'Shop:catalog.suggestionSubmitted' : 'Shop:catalog.suggestionButton')}
        isLoading={isSending}
        disabled={isSending || isSubmitted}
        onPress={submit}
        extraInteractionFeatures={{ eventTitle: 'SubmitBrandOrRetailerSuggestion' }}
      />
    </View>
  );
}

/**
 * The parent centres its children; stretch overrides that, so the field and button get the full
 * width.
 */
const styles = StyleSheet.create({ form: { alignSelf: 'stretch', gap: Spacing.MD, marginTop: Spacing.SM } });
