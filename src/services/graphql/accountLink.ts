import { ApolloLink, Observable } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { from, startWith, switchMap, take } from 'rxjs';
import { accountChanged } from '@/core/session/events';

/**
 * Pending after an account switch until the previous account's screens have unmounted, and their queries ended: Apollo
 * ends them a task later, and would send what they still ask for.
 */
let screensUpdated = Promise.resolve();
accountChanged.register(() => {
  screensUpdated = new Promise((resolve) => setTimeout(() => setTimeout(resolve)));
});

const accountChanges = new Observable<void>((observer) => accountChanged.register(() => observer.next()));

/**
 * Sends queries again that are pending when the user switches accounts, because their response would be about the
 * previous one. So they keep loading, and don't fail.
 */
export const createAccountLink = () =>
  new ApolloLink((operation, forward) => {
    if (operation.operationType !== OperationTypeNode.QUERY) return forward(operation);
    const send = () => from(screensUpdated).pipe(switchMap(() => forward(operation)));
    return accountChanges.pipe(startWith(undefined), switchMap(send), take(1));
  });
