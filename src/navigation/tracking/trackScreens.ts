/*
 * Turns navigation changes into analytics events, monitoring data and a notice for the rest of the
 * app. The container's ready callback handles the first screen; its state-change callback handles
 * later ones and compares route names to skip repeats. Both get the route from `getFocusedScreen`,
 * which hides navigators that are still loading. The previous route name, kept in module state,
 * tells the tab and panel events where the user came from.
 */
import { EventBus, Events } from '@/core/eventBus';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { DataDog } from '@/core/monitoring/DataDog';
import { EventTracking } from '@/eventTracking/EventTracking';
import { SchemaEventTracking } from '@/eventTracking/SchemaEventTracking';
import { readLinkList } from '@/modules/links/shared/cache/linkCache';
import { countLinks } from '@/modules/links/shared/events/countLinks';
import { ShakeToReport } from '@/platform/shakeToReport';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { watchAccount } from '@/services/graphql/watchAccount';
import { getScreenTitle } from '../homeTabs/getScreenTitle';
import { RootNavigatorUtils } from '../RootNavigatorUtils';
import { HomeTabRoutes } from '../routes/HomeTabRoutes';
import { OnboardingRoutes } from '../routes/nestedRoutes';
import { RootRoutes } from '../routes/RootRoutes';
import { analyticsValuesOf } from './analyticsValues';
import { pickMonitoredParams } from './pickMonitoredParams';

type Route = { name: string; params?: object };

const { Profile, LinkEditorList, Analytics, Settings, Shop, LinkInBio } = HomeTabRoutes;

const builderTabs: readonly string[] = [Profile, LinkEditorList, Analytics, Settings];
/**
 * Contains the builder tabs, so opening one of those sends both events in `trackTab`, while Shop
 * sends just the second.
 */
const titledTabs: readonly string[] = [...builderTabs, Shop];
/** The tabs that preview the public page. */
const previews: readonly string[] = [Profile, LinkInBio];

/** These are the current route only until their nested navigator has loaded, so they aren't tracked. */
const navigators: readonly string[] = [
  RootRoutes.Root,
  RootRoutes.AppIntroduction,
  OnboardingRoutes.RootRoute,
  RootRoutes.Share,
  RootRoutes.ShareLink,
];

/** Module state, so that it survives the container's remount on sign-in and sign-out. */
let lastRouteName: string | undefined;

export function onNavigationContainerReady(): void {
  DataDog.startTrackingViews(RootNavigatorUtils.NavigatorRef);
  const route = getFocusedScreen();
  if (!route) return;
  EventTracking.trackEvent('ScreenViewed', { screenName: route.name });
  announceScreen(route.name);
}

/** Screen views are tracked centrally here, never by the screens. */
export function onNavigationContainerStateChange(): void {
  const route = getFocusedScreen();
  // State changes also fire when only params change; comparing names keeps those from counting as
  // new views. Loading navigators return here too, before `lastRouteName` is touched, so
  // `previous` remains the last real screen.
  if (!route || route.name === lastRouteName) return;
  // Must be read before the next line overwrites it, as both trackers below need the old name.
  const previous = lastRouteName;
  lastRouteName = route.name;
  reportRouteToMonitoring(route);
  trackTab(route.name, previous);
  trackAddLinkPanel(route.name, previous);
  EventTracking.trackEvent('ScreenViewed', { screenName: route.name, params: analyticsValuesOf(route.params) });
  announceScreen(route.name);
}

function announceScreen(name: string): void {
  ShakeToReport.updateCurrentScreen(name);
  if (previews.includes(name)) EventBus.publish(Events.CorvessaProfilePreviewed);
}

function getFocusedScreen(): Route | undefined {
  const { NavigatorRef } = RootNavigatorUtils;
  // The current route is asked for only once the navigator is ready; until then there is no
  // focused screen and nothing is tracked.
  const route = NavigatorRef.isReady() ? NavigatorRef.getCurrentRoute() : undefined;
  return route && !navigators.includes(route.name) ? route : undefined;
}

/**
 * Params pass the allowlist before they are serialised: { id: 'a', title: 'b' } is sent as
 * {"id":"a"}, and missing params as {}.
 */
const reportRouteToMonitoring = ({ name, params }: Route): void =>
  CrashReporting.setExtraEventData({
    last_route_name: name,
    last_route_params: JSON.stringify(pickMonitoredParams(params)),
  });

function trackTab(name: string, previous: string | undefined): void {
  if (builderTabs.includes(name)) {
    // Without a loaded list the event is still sent, with counts taken from an empty array.
    const loaded = readLinkList(ApolloClientInstance.cache)?.items ?? [];
    EventTracking.trackEvent('BuilderViewed', { activeTab: name, source: String(previous), ...countLinks(loaded) });
  }
  if (titledTabs.includes(name)) {
    SchemaEventTracking.trackEvent('ScreenViewedGolden', {
      screen: { screenTitle: getScreenTitle(name) },
    });
  }
}

/**
 * The check that `watchAccount` returned at the last panel event; when it yields true, the
 * 'closed' event is left out.
 */
let isOpenerLeft: (() => boolean) | undefined;

function trackAddLinkPanel(name: string, previous: string | undefined): void {
  if (name !== RootRoutes.AddNewLink && previous !== RootRoutes.AddNewLink) return;
  // Past the guard above, one of the two names is the panel's, and the caller has ruled out that
  // both are. So any other `name` means the panel was just left.
  const panelState = name === RootRoutes.AddNewLink ? 'opened' : 'closed';
  // An account switch closes the panel, but the next account never had it open.
  if (panelState === 'closed' && isOpenerLeft?.()) return;
  // Renewed on each toggle that is reported, so a later close is compared with the account of that
  // moment.
  isOpenerLeft = watchAccount();
  EventTracking.trackEvent('AdminAddLinkPanelToggled', { panelState });
  SchemaEventTracking.trackEvent('ModalViewed', { modal: { modalTitle: 'Add Link - All Link Apps' } });
}
