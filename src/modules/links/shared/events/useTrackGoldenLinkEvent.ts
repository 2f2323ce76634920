/*
 * Sends the link events through the golden tracker's new publisher, with one function per event
 * that fixes its name and data shape. The functions hold no state and pass the link payload on as
 * given, so they work both inside components, through the hook, and outside them.
 */
import { GoldenEventTracking } from '@/eventTracking/GoldenEventTracking';
import type { GoldenLinkPayload, LinkModifierEventAttributes, SchemaEvents } from '@/eventTracking/schemaEvents';

const track = GoldenEventTracking.trackEventWithNewPublisher;

/** A link's lifecycle events. Build the `link` payload with `getTransformedLink`. */
export const goldenLinkEvents = {
  trackLinkRemoved: (removeAction: SchemaEvents['LinkRemovedGolden']['removeAction'], link: GoldenLinkPayload) =>
    track('LinkRemovedGolden', { removeAction, link }),

  trackLinkCreated: (screenTitle: string, link: GoldenLinkPayload) =>
    track('LinkCreatedGolden', { screen: { screenTitle }, link }),

  // `creationSource` is fixed, so callers can't report another origin.
  trackLinkActivated: (link: GoldenLinkPayload, wasConvertedFromClassic: boolean) =>
    track('LinkActivated', { creationSource: 'User', wasConvertedFromClassic, link }),

  trackLinkSettingChanged: (
    changeType: SchemaEvents['LinkSettingChanged']['changeType'],
    linkSetting: SchemaEvents['LinkSettingChanged']['linkSetting'],
    link: GoldenLinkPayload,
  ) => track('LinkSettingChanged', { changeType, linkSetting, link }),

  trackLinkModifierChanged: (
    { changeType, linkModifier, linkModifierDetail }: LinkModifierEventAttributes,
    link: GoldenLinkPayload,
  ) => track('LinkModifierChanged', { changeType, linkModifier, linkModifierDetail, link }),
};

/**
 * Returns the same module-level object on every render, so effects and callbacks that depend on it
 * don't run or change again because of it.
 */
export const useTrackGoldenLinkEvent = () => goldenLinkEvents;
