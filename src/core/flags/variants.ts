/** The variants of each experiment, spelled as the flag service sends them. */
export const SearchLinkEntryPointVariants = {
  CONTROL: 'control',
  SHARE_CONTENT_HEADER: 'share_content_header_location',
  SCREEN_HEADER: 'screen_header',
} as const;

export const MobileAppBrazilVariants = { CONTROL: 'control', TEST: 'test' } as const;
export const MobileAppFranceVariants = { CONTROL: 'control', TEST: 'test' } as const;

/**
 * In capitals, unlike the other experiments' values, so a comparison with `control` would never
 * match.
 */
export const LinkeditorDndVariants = { CONTROL: 'CONTROL', PANEL_REORDERING: 'PANEL_REORDERING' } as const;

/**
 * Compare with these constants: `ICON_ONLY` is sent as `icons_only`, in the plural.
 */
export const BottomTabStyleVariants = {
  CONTROL: 'control',
  ICON_AND_TEXT: 'icon_with_text',
  ICON_ONLY: 'icons_only',
} as const;
