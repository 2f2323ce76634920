import { EventBus, Events } from '@/core/eventBus';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { DataDog } from '@/core/monitoring/DataDog';
import { EventTracking } from '@/eventTracking/EventTracking';
import { GoldenEventTracking } from '@/eventTracking/GoldenEventTracking';
import { readLinkList } from '@/modules/links/shared/cache/linkCache';
import { countLinks } from '@/modules/links/shared/events/countLinks';
import { ShakeToReport } from '@/platform/shakeToReport';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { getScreenTitle } from '../homeTabs/getScreenTitle';
import { RootNavigatorUtils } from '../RootNavigatorUtils';
import { HomeTabRoutes } from '../routes/HomeTabRoutes';
import { RootRoutes } from '../routes/RootRoutes';
import { analyticsValuesOf } from './analyticsValues';
import { listedIds } from './listedIds';

type Route = { name: string; params?: object };

const { Profile, LinkEditorList, Analytics, Settings, Shop, LinkInBio } = HomeTabRoutes;

const builderTabs: readonly string[] = [Profile, LinkEditorList, Analytics, Settings];
const titledTabs: readonly string[] = [...builderTabs, Shop];
/** Where creators see their page as visitors do. */
const previews: readonly string[] = [Profile, LinkInBio];

/** In front only until the navigator inside is loaded, which brings its own first screen. */
const navigators: readonly string[] = [RootRoutes.Root, RootRoutes.AppIntroduction];

/** Lives as long as the app: a new container goes on from the last route of the former one. */
let lastRouteName: string | undefined;

export function onNavigationContainerReady(): void {
  DataDog.startTrackingViews(RootNavigatorUtils.NavigatorRef);
  const route = screenInFront();
  if (!route) return;
  EventTracking.trackEvent('ScreenViewed', { screenName: route.name });
  ShakeToReport.updateCurrentScreen(route.name);
}

/** No screen tells by itself that it was opened. */
export function onNavigationContainerStateChange(): void {
  const route = screenInFront();
  if (!route || route.name === lastRouteName) return;
  const previous = lastRouteName;
  lastRouteName = route.name;
  describeToMonitoring(route);
  trackTab(route.name, previous);
  trackAddLinkPanel(route.name, previous);
  EventTracking.trackEvent('ScreenViewed', { screenName: route.name, params: analyticsValuesOf(route.params) });
  ShakeToReport.updateCurrentScreen(route.name);
  if (previews.includes(route.name)) EventBus.publish(Events.CorvessaProfilePreviewed);
}

function screenInFront(): Route | undefined {
  const { NavigatorRef } = RootNavigatorUtils;
  const route = NavigatorRef.isReady() ? NavigatorRef.getCurrentRoute() : undefined;
  return route && !navigators.includes(route.name) ? route : undefined;
}

const describeToMonitoring = ({ name, params }: Route): void =>
  CrashReporting.setExtraEventData({ last_route_name: name, last_route_params: JSON.stringify(listedIds(params)) });

function trackTab(name: string, previous: string | undefined): void {
  if (builderTabs.includes(name)) {
    const loaded = readLinkList(ApolloClientInstance.cache)?.items ?? [];
    EventTracking.trackEvent('BuilderViewed', { activeTab: name, source: String(previous), ...countLinks(loaded) });
  }
  if (titledTabs.includes(name)) {
    GoldenEventTracking.trackEventWithNewPublisher('ScreenViewedGolden', {
      screen: { screenTitle: getScreenTitle(name) },
    });
  }
}

function trackAddLinkPanel(name: string, previous: string | undefined): void {
  if (name !== RootRoutes.AddNewLink && previous !== RootRoutes.AddNewLink) return;
  const panelState = name === RootRoutes.AddNewLink ? 'opened' : 'closed';
  EventTracking.trackEvent('AdminAddLinkPanelToggled', { panelState });
  GoldenEventTracking.trackEventWithNewPublisher('ModalViewed', { modal: { modalTitle: 'Add Link - All Link Apps' } });
}
