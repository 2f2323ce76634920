import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { getLogger } from '@/core/monitoring/Logger';
import { sessionEnded } from '@/core/session/events';
import { UserStore } from '@/core/user/UserStore';
import { EventTracking } from '@/eventTracking/EventTracking';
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

/** Tries to do what a link asks for. It says no while the screen, or the user, isn't there yet. */
type Errand = () => boolean;

let held: Errand[] = [];

/** Links that open the app. Each waits until what it names exists, and is followed once. */
export const DeepLinking = {
  /** Once, for as long as the app runs: a link may come before anybody is signed in, or during an outage. */
  async startListening(): Promise<void> {
    incomingLinks.subscribe((url) => void DeepLinking.navigate(url));
    try {
      const launchLink = await incomingLinks.launchLink();
      if (launchLink) await DeepLinking.navigate(launchLink);
    } catch (error) {
      getLogger().error('Error occurred when attempting to start listening to deeplinking events', error);
    }
  },

  async navigate(url: string): Promise<void> {
    const link = await getLinkMetadata(url);
    const errand = link && errandOf(link);
    if (!errand) return;
    getLogger().debug(`Attempting to deeplink into: ${link.path}`);
    held.push(errand);
    DeepLinking.deliver();
  },

  /** Follows the links whose time has come. Called whenever there may be new screens. */
  deliver(): void {
    if (RootNavigatorUtils.isReady()) held = held.filter((errand) => !errand());
  },
};

/** The next user on this device didn't follow these links. */
sessionEnded.register(() => {
  held = [];
});

const actions: Readonly<Record<string, (parameters: Readonly<Record<string, string>>) => Errand | undefined>> = {
  '/verify-email': (parameters) => () => {
    if (!UserStore.getState().user) return false;
    void VerifyEmailAction(parameters).catch(CrashReporting.captureError);
    return true;
  },
  '/mobile-redirect': ({ app_dest: key = '' }) => redirectTo(key),
};

function errandOf({ path, queryParameters }: LinkMetadata): Errand | undefined {
  const template = findDeeplinkMapKeyForPath(actions, path);
  if (template) {
    return actions[template]?.({ ...queryParameters, ...extractDynamicParametersFromTemplateString(template, path) });
  }
  const route = findBestRouteForPath(DeeplinkRouteMap, path);
  return route && openScreen(route.destination, { ...route.parameters, ...queryParameters });
}

function openScreen(
  { screens, accepts = [], parameters }: Destination,
  given: Readonly<Record<string, string>>,
): Errand {
  const accepted = Object.fromEntries(Object.entries(given).filter(([name]) => accepts.includes(name)));
  const handedOver = { ...accepted, ...parameters };
  return () => {
    const existing = existingRoutes();
    const screen = screens.find((name) => existing.has(name));
    if (!screen) return false;
    RootNavigatorUtils.navigate(screen, Object.keys(handedOver).length ? handedOver : undefined);
    return true;
  };
}

function redirectTo(key: string): Errand | undefined {
  const destination = Object.hasOwn(redirectDestinations, key) ? redirectDestinations[key] : undefined;
  if (!destination) {
    const problem = key ? `Invalid route: ${key}` : 'Missing or invalid app_dest parameter';
    getLogger().error('Error handling mobile redirect action', new Error(problem));
    return undefined;
  }
  EventTracking.trackEvent('AppOpened', {
    eventType: 'deeplink',
    context: { deeplinkPath: key, isUniversalLink: true },
  });
  return openScreen(destination, {});
}
