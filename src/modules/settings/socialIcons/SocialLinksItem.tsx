/*
 * Connects one social link to a text input through `useSocialIconField`. The list spreads a config
 * into separate props, so `memo` compares their values: a rebuilt config with the same values
 * causes no render.
 */
import { memo } from 'react';
import type { SocialLinkIconConfig } from '@/modules/appearance/shared/socialIcons/socialLinkIconsConfig';
import { useSocialIconField } from '@/modules/appearance/shared/socialIcons/useSocialIconField';
import { FloatingInput } from '@/modules/common';

/** The field for one platform. Memoised: saving one would otherwise render them all. */
export const SocialLinksItem = memo(function SocialLinksItem({
  type,
  url,
  validation,
  label,
  placeholder,
  keyboardType,
}: SocialLinkIconConfig) {
  // `field` is spread first, so the props after it win.
  const { field } = useSocialIconField({ type, url, validation });
  return (
    <FloatingInput
      {...field}
      label={label}
      placeholder={placeholder}
      hidesPlaceholder
      keyboardType={keyboardType}
      autoCapitalize="none"
    />
  );
});
