import { useCallback, useEffect, useState } from 'react';
import type { LinkAppSettings } from './LinkAppSettings';
import { useLinkAppSettingsStore } from './LinkAppSettingsStore';
import { loadSettings } from './updateLinkAppSettingsStore';

type Result = {
  settings: LinkAppSettings | undefined;
  /** Without an id there is nothing to wait for: "loaded", with no settings. */
  status: 'loading' | 'loaded' | 'failed';
  retry: () => void;
};

/** A link app's definition, requested if it isn't in the store. */
export function useLinkAppSettings(linkTypeId: string | null | undefined): Result {
  const settings = useLinkAppSettingsStore((state) => (linkTypeId ? state.getSettings(linkTypeId) : undefined));
  const [failedId, setFailedId] = useState<string>();
  const missingId = !settings && linkTypeId;
  const hasFailed = missingId === failedId;

  useEffect(() => {
    if (!missingId || hasFailed) return;
    void loadSettings(missingId).then((loaded) => {
      if (!loaded) setFailedId(missingId);
    });
  }, [missingId, hasFailed]);

  const retry = useCallback(() => setFailedId(undefined), []);
  if (!missingId) return { settings, status: 'loaded', retry };
  return { settings, status: hasFailed ? 'failed' : 'loading', retry };
}
