import type { ReactElement } from 'react';
import { LoggingProvider } from '@/core/monitoring/Logger';
import { DragList } from '@/modules/common';
import { ApolloProvider } from '@/services/graphql/ApolloClient';
import { Spacing } from '@/theme/Sizes';

/** What the cards of the storefront need around them, for stories and tests. */
export const CardStage = ({ cards }: { cards: Readonly<Record<string, ReactElement>> }) => (
  <LoggingProvider>
    <ApolloProvider>
      <DragList
        items={Object.keys(cards)}
        keyOf={(name) => name}
        renderItem={({ item }) => <>{cards[item]}</>}
        onMove={() => {}}
        sideSpacing={Spacing.MD}
      />
    </ApolloProvider>
  </LoggingProvider>
);
