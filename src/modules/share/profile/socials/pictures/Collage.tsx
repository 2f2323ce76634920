/*
 * Draws a decorative scene with the platforms' logos scattered around the product's disc. The
 * positions are fixed coordinates on the stage that `Scene` provides, and the tint comes from the
 * current palette.
 */
import { usePalette } from '@/modules/common';
import { LogoDisc } from '../../parts/LogoDisc';
import { BrandTile } from '../../parts/tiles';
import { Placed, Scene, STAGE } from './Scene';

/**
 * `size` goes to both the placement and the tile, so the two agree. `brand` is also the React key,
 * so each brand may appear once.
 */
const logos = [
  { brand: 'instagram', x: 98, y: 56, size: 52, degrees: -10 },
  { brand: 'youtube', x: 254, y: 142, size: 52, degrees: 8 },
  { brand: 'tiktok', x: 250, y: 52, size: 46, degrees: 10 },
  { brand: 'facebook', x: 104, y: 146, size: 46, degrees: -6 },
  { brand: 'pinterest', x: 38, y: 108, size: 36, degrees: 8 },
  { brand: 'linkedin', x: 314, y: 90, size: 36, degrees: -8 },
  { brand: 'x', x: 176, y: 28, size: 30, degrees: 4 },
  { brand: 'twitch', x: 178, y: 171, size: 30, degrees: -4 },
];

const DISC_SIZE = 72;

/** The platforms' logos around the product's. */
export function Collage() {
  const { accent } = usePalette();
  return (
    <Scene tint={accent}>
      {logos.map(({ brand, ...place }) => (
        <Placed key={brand} {...place}>
          <BrandTile brand={brand} size={place.size} />
        </Placed>
      ))}
      <Placed x={STAGE.width / 2} y={STAGE.height / 2} size={DISC_SIZE}>
        <LogoDisc size={DISC_SIZE} />
      </Placed>
    </Scene>
  );
}
