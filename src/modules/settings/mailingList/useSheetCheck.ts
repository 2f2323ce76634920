/*
 * Runs a check of the stored sheet on demand and keeps its last verdict. The request goes through
 * mailingListQueue, and useWaiting supplies the flag that tells whether a check is running.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { GetCanAccessGoogleSheetsDocument } from '@/api/generated/operations';
import { useWaiting } from '@/modules/common';
import { fetchQuery } from '@/services/graphql/refetch';
import { isOutcomeUnknown } from '@/services/graphql/saveChange';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { mailingListQueue } from './useMailingListIntegrations';

/** Asks the service whether it can open the stored sheet, once every change has arrived. */
export function useSheetCheck(integrationId: string) {
  const client = useApolloClient();
  // Starts as false, so nothing is reported before the first check. A check that ends without a
  // response leaves the earlier verdict in place.
  const [isUnreachable, setIsUnreachable] = useState(false);
  const request = { query: GetCanAccessGoogleSheetsDocument, variables: { integrationId } };

  const { isWaiting, run } = useWaiting(async () => {
    try {
      await mailingListQueue.read(async (signal) => {
        const { getCanAccessGoogleSheets } = await fetchQuery(client, request, signal);
        // A missing payload counts as unreachable, just like an explicit false.
        setIsUnreachable(!getCanAccessGoogleSheets?.canAccessGoogleSheets);
      });
    } catch (error) {
      // Without a response nothing is known about the sheet.
      if (isOutcomeUnknown(error)) defaultErrorHandler();
      else setIsUnreachable(true);
    }
  });

  return { isUnreachable, isChecking: isWaiting, check: run };
}
