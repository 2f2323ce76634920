/**
 * Defines which product events exist, what each carries and which schema version it follows. The
 * keys of `SchemaEvents` drive the rest: the trackers accept only those names, each with its
 * matching payload. At runtime only the version table remains, so payloads are checked by the
 * compiler and not before sending.
 */
type Screen = { screen: { screenTitle: string } };

/** A link, or a social icon, as events describe it. */
export type LinkPayload = {
  id: string;
  title: string;
  url: string;
  status?: 'Active' | 'Inactive' | 'Archived' | 'Permanently Archived';
  platform?: string;
  typeDetailed?: string;
  category?: 'Social Icon';
  visibility?: 'Visible' | 'Hidden';
  /**
   * Null is sent as null, while an undefined field is left out of the JSON.
   */
  globalPosition?: number | null;
  isValid?: 'Valid' | 'Invalid';
  collectionLayout?: string;
  layoutType?: 'Featured' | 'Classic';
  linkInteractionBehaviour?: 'Embedded' | 'No Interaction' | 'Outbound Link';
  parentId?: number;
  urlDomain?: string;
  creationMethod?: 'Entered URL';
};

/**
 * The part of `LinkModifierChanged` that describes the change; the event adds the link itself.
 */
export type LinkModifierEventAttributes = {
  changeType: 'Changed' | 'Enabled' | 'Disabled';
  linkModifier: 'Thumbnail' | 'Redirect' | 'Schedule' | 'Prioritise' | 'Lock';
  linkModifierDetail?: string;
};

type ThemeElement =
  | 'Background Style'
  | 'Background Color'
  | 'Button Color'
  | 'Button Font Color'
  | 'Button Shadow Color'
  | 'Button Style'
  | 'Font Style'
  | 'Font Color';

/** The payload of each schema event. The keys must match the service's, typos included. */
export type SchemaEvents = {
  ScreenViewedGolden: Screen;
  ModalViewed: { modal: { modalTitle: string } };
  AdminOutboundLinkClicked: { destinationTitle: string; destinationURL: string };
  /**
   * Intersected with `Screen`, the payload needs both `screen` and `link` at its top level.
   */
  LinkCreatedGolden: Screen & { link: LinkPayload };
  LinkActivated: { creationSource: 'User'; wasConvertedFromClassic: boolean; link: LinkPayload };
  LinkRemovedGolden: { removeAction: 'Archived' | 'Deleted'; link: LinkPayload };
  LinkSettingChanged: { changeType: 'Changed'; linkSetting: 'URL' | 'Visibility'; link: LinkPayload };
  LinkModifierChanged: LinkModifierEventAttributes & { link: LinkPayload };
  ProfileHeaderChanged: Screen & {
    /**
     * A tuple of exactly one entry: a change of avatar and bio takes two events.
     */
    bioDetailChanged: ['Avatar' | 'Profile Title' | 'Bio'];
    avatarSource?: 'Image Upload';
  };
  ProfileThemeChanged: { themeType: 'Preset' | 'Custom'; themeTitle: string };
  ProfileThemeCustomised: { elementTypeCutomised: ThemeElement; elementValuePicked: string };
};

/**
 * Adding an event above makes `schemaVersions` fail to compile until it has a version too.
 */
export type SchemaEventType = keyof SchemaEvents;

/** The version of each event's schema that the payloads above follow. */
export const schemaVersions: Readonly<Record<SchemaEventType, string>> = {
  ScreenViewedGolden: '1-0-2',
  ModalViewed: '1-0-1',
  AdminOutboundLinkClicked: '1-0-0',
  LinkCreatedGolden: '2-0-0',
  LinkActivated: '1-0-1',
  LinkRemovedGolden: '1-0-0',
  LinkSettingChanged: '1-0-0',
  LinkModifierChanged: '1-0-0',
  ProfileHeaderChanged: '1-0-0',
  ProfileThemeChanged: '1-0-0',
  ProfileThemeCustomised: '1-0-0',
};
