/*
 * Gives screens three functions that report changes to the profile's header and theme, each
 * shaping its arguments into the event that the schema asks for.
 */
import { GoldenEventTracking } from '@/eventTracking/GoldenEventTracking';
import type { SchemaEvents } from '@/eventTracking/schemaEvents';

/**
 * Taken off its object, so it is called without a `this` and must not need one.
 */
const track = GoldenEventTracking.trackEventWithNewPublisher;

type HeaderChange = SchemaEvents['ProfileHeaderChanged'];
type ThemeChange = SchemaEvents['ProfileThemeChanged'];
type Customisation = SchemaEvents['ProfileThemeCustomised'];

/** Track a change only once the service has accepted it. */
const appearanceEvents = {
  // The event takes a list, and one detail is reported per call. Without an `avatarSource` the key
  // is left out, not sent as undefined.
  trackProfileHeaderChanged: (
    detail: HeaderChange['bioDetailChanged'][0],
    avatarSource?: HeaderChange['avatarSource'],
  ) =>
    track('ProfileHeaderChanged', {
      bioDetailChanged: [detail],
      ...(avatarSource && { avatarSource }),
      screen: { screenTitle: 'Profile Appearance' },
    }),

  trackProfileThemeChanged: (themeType: ThemeChange['themeType'], themeTitle: string) =>
    track('ProfileThemeChanged', { themeType, themeTitle }),

  trackProfileThemeCustomised: (element: Customisation['elementTypeCutomised'], value: string) =>
    track('ProfileThemeCustomised', { elementTypeCutomised: element, elementValuePicked: value }),
};

/**
 * Hands out the same object at every render, so it can stand in a dependency list without causing
 * reruns.
 */
export const useTrackAppearanceGoldenEvent = () => appearanceEvents;
