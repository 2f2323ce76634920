/*
 * Draws a link type's icon from the built-in set if it has one, and otherwise loads an SVG whose
 * address is made from the type's id. If the load fails, a default icon takes its place.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Environment } from '@/core/settings/Environment';
import { BrandIcon, Icon } from '@/modules/common';
import { RemoteImage } from '@/platform/RemoteImage';
import { Colors } from '@/theme/Colors';
import { defaultLinkAppIcon, linkAppIconsById, type LinkAppIcon } from './linkAppIcons';

type Props = { linkTypeId: string; iconSize: number };

/** A link app's icon. Hidden from screen readers: the parent must have the label. */
export function LinkAppSmallIcon({ linkTypeId, iconSize }: Props) {
  // Holds the id rather than a flag: when the component is reused for another link type, the old
  // failure no longer matches and the new icon gets its chance.
  const [failedId, setFailedId] = useState<string>();
  const builtIn = failedId === linkTypeId ? defaultLinkAppIcon : linkAppIconsById.get(linkTypeId);
  if (builtIn) return <BuiltInIcon {...builtIn} size={iconSize} />;
  return (
    <View aria-hidden>
      <RemoteImage
        uri={`${Environment.LINK_TYPES_URL}/${linkTypeId}/icon.svg`}
        width={iconSize}
        height={iconSize}
        onError={() => setFailedId(linkTypeId)}
      />
    </View>
  );
}

/**
 * The glyph and the corners scale with the square: a size of 48 gives a glyph of 26 (26.4 rounded)
 * and a radius of 12. The glyph is white unless the icon names a colour.
 */
function BuiltInIcon({ size, background, color = Colors.White, ...glyph }: LinkAppIcon & { size: number }) {
  const glyphProps = { size: Math.round(size * 0.55), color };
  return (
    <View style={[styles.square, { width: size, height: size, borderRadius: size / 4, backgroundColor: background }]}>
      {'brand' in glyph ? (
        <BrandIcon brand={glyph.brand} {...glyphProps} />
      ) : (
        <Icon name={glyph.icon} {...glyphProps} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ square: { alignItems: 'center', justifyContent: 'center' } });
