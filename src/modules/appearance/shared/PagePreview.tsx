import { useState, type ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useProfileUri } from '@/core/user/useProfileUri';
import { profilePreviewHeaders, RefreshableWebView } from '@/modules/common';

type Props = {
  /** Another key loads the page again, also after a failure. */
  reloadKey: string | number;
  /** Replaces a page that failed to load. */
  renderFailure: (retry: () => void) => ReactElement | null;
  onLoadEnd?: (hasLoaded: boolean) => void;
  loadingOverlayContainerStyles?: StyleProp<ViewStyle>;
};

/** The creator's public page, live. Its links open outside the app. */
export function PagePreview({ reloadKey, renderFailure, onLoadEnd, ...webViewProps }: Props) {
  const url = useProfileUri();
  const [failedLoad, setFailedLoad] = useState<string>();
  const load = `${url} ${reloadKey}`;
  if (failedLoad === load) return renderFailure(() => setFailedLoad(undefined));
  return (
    <RefreshableWebView
      {...webViewProps}
      // Another account's page never shows while this one loads.
      key={url}
      uri={url}
      headers={profilePreviewHeaders}
      reloadKey={reloadKey}
      disableNavigation
      showsVerticalScrollIndicator={false}
      onLoad={() => onLoadEnd?.(true)}
      onLoadError={() => {
        setFailedLoad(load);
        onLoadEnd?.(false);
      }}
    />
  );
}
