/*
 * Sends the analytics events for changes to the profile header and theme through one shared
 * function. The parameter types come from the event schema, so a value that the schema does not
 * list fails to compile at the caller.
 */
import type { SchemaEvents } from '@/eventTracking/schemaEvents';
import { SchemaEventTracking } from '@/eventTracking/SchemaEventTracking';

const track = SchemaEventTracking.trackEvent;

type HeaderChange = SchemaEvents['ProfileHeaderChanged'];
type ThemeChange = SchemaEvents['ProfileThemeChanged'];
type Customisation = SchemaEvents['ProfileThemeCustomised'];

/** Track a change only once the service has accepted it. */
export const appearanceEvents = {
  // Takes one detail per call and wraps it in the list that the schema expects. Without an
  // `avatarSource` the key is left out.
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
