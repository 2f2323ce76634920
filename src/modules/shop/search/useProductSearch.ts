import { useCallback, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { emptySearchFilters } from './searchFilters';
import { ShopSearchFilterStore } from './ShopSearchFilterStore';
import { ShopSearchHistoryStore } from './ShopSearchHistoryStore';

/** The state of the search screen. Results show from the submission until the text changes. */
export function useProductSearch() {
  const [text, setText] = useState('');
  /** Those that the screen opened with. Each submission starts from them again, without what was filtered by since. */
  const [filters, setFilters] = useState(() => ShopSearchFilterStore.getState().filters);
  useEffect(() => ShopSearchFilterStore.getState().resetAllFilters, []);

  const show = useCallback((query: string) => {
    setText(query);
    setFilters((others) => ({ ...others, query }));
    // Unlike a submission, a press on a past search leaves it open, over the results.
    Keyboard.dismiss();
  }, []);

  return {
    text,
    hasResults: text !== '' && text === filters.query,

    type(typed: string) {
      setText(typed);
      if (typed !== '') return;
      setFilters(emptySearchFilters);
      ShopSearchFilterStore.getState().resetAllFilters();
    },

    submit() {
      if (text === '') return;
      const submitted = { ...filters, query: text };
      setFilters(submitted);
      ShopSearchFilterStore.getState().setFilters(submitted);
      ShopSearchHistoryStore.getState().addRecentSearch(text);
    },

    /** Shows the results for a text that wasn't typed. */
    show,
  };
}
