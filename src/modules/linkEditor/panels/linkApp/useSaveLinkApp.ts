import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { DataDog } from '@/core/monitoring/DataDog';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import type { SaveResult } from '@/modules/common';
import { readLink } from '@/modules/links/shared/cache/linkCache';
import { showSaveError } from '@/modules/links/shared/changes/errorToasts';
import { useSetLinkContext } from '@/modules/links/shared/changes/useSetLinkContext';
import { useUpdateLink } from '@/modules/links/shared/changes/useUpdateLink';
import { LinkConfig } from '@/modules/links/shared/constants';
import { convertElements, getExtensionLinkDefaultValues } from '@/modules/links/shared/linkApps/elements';
import { toLinkAppContext } from '@/modules/links/shared/linkApps/linkAppContext';
import {
  getShouldFetchLinkAppFromCorvessaBackend,
  isExtensionLink,
  type LinkAppLink,
} from '@/modules/links/shared/linkApps/linkAppRules';
import type { LinkAppData, LinkAppSettings } from '@/modules/links/shared/linkApps/LinkAppSettings';
import { parseData } from './values';

/** Returns what changes in the values that it gets. It runs again when an earlier change has been refused. */
export type LinkAppUpdate = (stored: LinkAppData) => LinkAppData;

export type LinkAppProps = { link: LinkAppLink; settings: LinkAppSettings };

/** A link that was added while its definition couldn't be fetched doesn't know yet whether it needs a URL. */
const missingHasUrl = ({ link, settings }: LinkAppProps) =>
  link.context.hasUrl === null && typeof settings.has_url === 'boolean' ? { hasUrl: settings.has_url } : {};

export function useSaveLinkApp(props: LinkAppProps) {
  const {
    link: { id, context, corvessaBackendForeignKey },
    settings,
  } = props;
  const { cache } = useApolloClient();
  const { setLinkContext } = useSetLinkContext();
  const { updateCorvessaBackendLink } = useUpdateLink();
  const { username: profileName } = useSelectedAccount();
  const elements = convertElements(settings.elements);
  const defaults = getExtensionLinkDefaultValues(elements);

  /** From the cache, not from the props: a save can come from a closed panel, such as at the end of an upload. */
  function readLinkApp(source: ApolloCache, options?: { optimistic: boolean }) {
    const link = readLink(source, id, options);
    return link && isExtensionLink(link) && link.context.linkTypeId === context.linkTypeId ? link : undefined;
  }

  /** The service replaces all values at once, so the changes go out together with the others. */
  function contextWith(update: LinkAppUpdate, link: LinkAppLink) {
    const data = { ...defaults, ...parseData(link.context.data) };
    return {
      ...toLinkAppContext({ ...data, ...update(data) }, elements),
      linkTypeId: context.linkTypeId,
      ...missingHasUrl(props),
    };
  }

  async function saveUpdate(update: LinkAppUpdate): Promise<SaveResult<LinkAppData>> {
    const shown = readLinkApp(cache, { optimistic: true });
    // The link is gone, or a new URL has made something else of it.
    if (!shown) return false;
    if (getShouldFetchLinkAppFromCorvessaBackend(context.linkTypeId)) return saveToOlderBackend(update, shown);
    return setLinkContext({
      id,
      config: LinkConfig.extension,
      context: contextWith(update, shown),
      rebuildContext: (source) => contextWith(update, readLinkApp(source) ?? shown),
    });
  }

  function saveToOlderBackend(update: LinkAppUpdate, shown: LinkAppLink) {
    if (!corvessaBackendForeignKey) {
      DataDog.log.error('No corvessa backend foreign key');
      showSaveError();
      return false;
    }
    const buildInput = (source: ApolloCache) => {
      const link = readLinkApp(source) ?? shown;
      return {
        id: corvessaBackendForeignKey,
        profileName,
        title: link.title ?? '',
        context: { hasUrl: link.context.hasUrl, ...contextWith(update, link) },
      };
    };
    // Otherwise a panel that is reopened at once would show the old text, and an edit of it would replace the new one.
    return updateCorvessaBackendLink(buildInput, id, { isOptimistic: true });
  }

  /** Stores the defaults of a link app that has no values yet, unless that would change nothing. */
  function saveDefaults() {
    if (context.isValid || Object.keys(parseData(context.data)).length > 0) return;
    const first = { ...toLinkAppContext(defaults, elements), ...missingHasUrl(props) };
    if (!first.isValid && Object.keys(defaults).length === 0) return;
    void setLinkContext({ id, config: LinkConfig.extension, context: first });
  }

  return { saveUpdate, saveDefaults };
}
