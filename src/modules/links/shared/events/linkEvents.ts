/*
 * Gives each link event a function that fixes its name and the shape of its data, then hands both
 * to the schema event tracker. Payloads pass through unchecked and unconverted, so callers decide
 * when an event is due and build the link's description beforehand.
 */
import type { LinkModifierEventAttributes, LinkPayload, SchemaEvents } from '@/eventTracking/schemaEvents';
import { SchemaEventTracking } from '@/eventTracking/SchemaEventTracking';

/**
 * Taken off its object, so it runs without `SchemaEventTracking` as `this`.
 */
const track = SchemaEventTracking.trackEvent;

/** A link's lifecycle events. Build the `link` payload with `getTransformedLink`. */
export const linkEvents = {
  trackLinkRemoved: (removeAction: SchemaEvents['LinkRemovedGolden']['removeAction'], link: LinkPayload) =>
    track('LinkRemovedGolden', { removeAction, link }),

  trackLinkCreated: (screenTitle: string, link: LinkPayload) =>
    track('LinkCreatedGolden', { screen: { screenTitle }, link }),

  trackLinkActivated: (link: LinkPayload, wasConvertedFromClassic: boolean) =>
    track('LinkActivated', { creationSource: 'User', wasConvertedFromClassic, link }),

  trackLinkSettingChanged: (
    changeType: SchemaEvents['LinkSettingChanged']['changeType'],
    linkSetting: SchemaEvents['LinkSettingChanged']['linkSetting'],
    link: LinkPayload,
  ) => track('LinkSettingChanged', { changeType, linkSetting, link }),

  // Picks the three attributes by name, so extra properties on the object stay out of the event.
  trackLinkModifierChanged: (
    { changeType, linkModifier, linkModifierDetail }: LinkModifierEventAttributes,
    link: LinkPayload,
  ) => track('LinkModifierChanged', { changeType, linkModifier, linkModifierDetail, link }),
};
