import { AppState } from 'react-native';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { getLogger } from '@/core/monitoring/Logger';
import { sessionEnded } from '@/core/session/events';
import { UserStore } from '@/core/user/UserStore';
import { EventTracking } from '@/eventTracking/EventTracking';
import { closeLayers, LoadingOverlayStore } from '@/modules/common';
import { incomingLinks } from '@/platform/incomingLinks';
import { RootNavigatorUtils } from '../RootNavigatorUtils';
import {
  extractDynamicParametersFromTemplateString,
  findBestRouteForPath,
  findDeeplinkMapKeyForPath,
  getLinkMetadata,
  type LinkMetadata,
} from './DeepLinkingUtils';
import { DeeplinkRouteMap, type Destination } from './DeeplinkRouteMap';
import { existingRoutes } from './existingRoutes';
import { redirectDestinations } from './redirectDestinations';
import { VerifyEmailAction } from './VerifyEmailAction';

/** Handles one deep link. Returns false if its screen or the user isn't available yet. */
type Handler = () => boolean;

let pending: Handler[] = [];

/** Each deep link stays pending until its target exists, and is handled once. */
export const DeepLinking = {
  /**
   * Follows the link that launched the app, and those that arrive while it runs. Call it as long as the app is mounted:
   * a link may arrive before sign-in, or during an outage. Returns a function that stops it.
   */
  startListening(): () => void {
    const stopListening = incomingLinks.subscribe((url) => void DeepLinking.navigate(url));
    incomingLinks
      .launchLink()
      .then((url) => (url ? DeepLinking.navigate(url) : undefined))
      .catch((error: unknown) => getLogger().error('The link that launched the app could not be followed', error));
    return stopListening;
  },

  async navigate(url: string): Promise<void> {
    const link = await getLinkMetadata(url);
    const handler = link && createHandler(link);
    if (!handler) return;
    getLogger().debug(`Attempting to deeplink into: ${link.path}`);
    pending.push(handler);
    DeepLinking.flushPending();
  },

  /**
   * Handles the pending links that are ready. Called whenever new screens may have become available, or the loading overlay
   * has gone: what it covers isn't finished. Phones report a link before the app has left the background, where a form that
   * closes doesn't save.
   */
  flushPending(): void {
    const isInBackground = AppState.currentState === 'background';
    if (isInBackground || !RootNavigatorUtils.isReady() || LoadingOverlayStore.getState().isVisible) return;
    pending = pending.filter((handler) => !handler());
  },
};

/** Pending links must not open for the next user on this device. */
sessionEnded.register(() => {
  pending = [];
});

const actions: Readonly<Record<string, (parameters: Readonly<Record<string, string>>) => Handler | undefined>> = {
  '/verify-email': (parameters) => () => {
    if (!UserStore.getState().user) return false;
    void VerifyEmailAction(parameters).catch(CrashReporting.captureError);
    return true;
  },
  '/mobile-redirect': ({ app_dest: key = '' }) => redirectTo(key),
};

function createHandler({ path, queryParameters }: LinkMetadata): Handler | undefined {
  const template = findDeeplinkMapKeyForPath(actions, path);
  if (template) {
    return actions[template]?.({ ...queryParameters, ...extractDynamicParametersFromTemplateString(template, path) });
  }
  const route = findBestRouteForPath(DeeplinkRouteMap, path);
  return route && openScreen(route.destination, { ...route.parameters, ...queryParameters });
}

function openScreen(
  { screens, accepts = [], parameters }: Destination,
  linkParams: Readonly<Record<string, string>>,
): Handler {
  const accepted = Object.fromEntries(Object.entries(linkParams).filter(([name]) => accepts.includes(name)));
  const params = { ...accepted, ...parameters };
  return () => {
    const existing = existingRoutes();
    const screen = screens.find((name) => existing.has(name));
    if (!screen) return false;
    closeLayers();
    RootNavigatorUtils.navigate(screen, Object.keys(params).length ? params : undefined);
    return true;
  };
}

function redirectTo(key: string): Handler | undefined {
  const destination = Object.hasOwn(redirectDestinations, key) ? redirectDestinations[key] : undefined;
  if (!destination) {
    const problem = key ? `Invalid route: ${key}` : 'Missing or invalid app_dest parameter';
    getLogger().error('Error handling mobile redirect action', new Error(problem));
    return undefined;
  }
  const open = openScreen(destination, {});
  return () => {
    if (!open()) return false;
    EventTracking.trackEvent('AppOpened', {
      eventType: 'deeplink',
      context: { deeplinkPath: key, isUniversalLink: true },
    });
    return true;
  };
}
