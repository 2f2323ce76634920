import { useCallback, useState } from 'react';
import { Keyboard } from 'react-native';
import type { AddLinkInput } from '@/api/generated/types';
import { EventBus, Events } from '@/core/eventBus';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { Haptics, LoadingOverlayStore, useCloseScreen, withLoadingOverlay } from '@/modules/common';
import { showAddError } from '@/modules/links/shared/changes/errorToasts';
import { useAddLink } from '@/modules/links/shared/changes/useAddLink';
import type { LinkType } from '@/modules/links/shared/constants';

/** `source` and `sourcePosition` tell analytics where on the screen the link was chosen. */
export type AddNewLink = (type: LinkType, input: AddLinkInput, source: string, sourcePosition: number) => void;

/** Adds a link behind the loading overlay, and closes the screen once it exists. */
export function useAddLinkAndClose(parentId: number | undefined) {
  const close = useCloseScreen();
  const { addNewLink: addLink } = useAddLink();
  const [unsafeUrl, setUnsafeUrl] = useState<string>();

  const addNewLink = useCallback<AddNewLink>(
    (type, input, source, sourcePosition) => {
      async function addAndClose() {
        const added = await addLink({ type, input, source, sourcePosition, parentId });
        if (added.result === 'unsafe-url') setUnsafeUrl(input.url ?? undefined);
        if (added.result !== 'success') return;
        EventBus.publish(Events.LinkCreated, { linkId: added.link.id, url: added.link.url ?? undefined });
        close();
      }

      // The second press of a double tap can arrive before the overlay has rendered.
      if (LoadingOverlayStore.getState().isVisible) return;
      Haptics.light();
      Keyboard.dismiss();
      withLoadingOverlay(addAndClose).catch(reportFailure);
    },
    [addLink, close, parentId],
  );

  return { addNewLink, unsafeUrl };
}

function reportFailure(error: unknown): void {
  showAddError();
  CrashReporting.captureError(error);
}
