/*
 * Holds a drawing function for each object that products and banners can show, and sets the chosen
 * one on a table. onTable paints wall, table and shadow, then adds the object in the same palette.
 * Later shapes cover earlier ones in SVG, so the order within a drawing hides joints and gives
 * depth. The result is bare content that the caller has to wrap in an `svg` element.
 */
import type { Palette } from './palettes.ts';

/**
 * Takes its colours from the palette alone, so one shape serves every variant.
 */
type Drawing = (palette: Palette) => string;

/**
 * Where the wall ends. Many objects reach down to 306, slightly past this edge, so they stand on
 * the table and not behind it.
 */
const TABLE_TOP = 300;

/** SVG content, 400 by 400. Each object is centred and rests on the table's edge. */
export const OBJECTS = {
  // The handle comes first, so the body covers its ends from 262 to 266. The smaller dark ellipse
  // leaves a light rim.
  mug: ({ body, light, dark }) => `
    <path d="M262 196h26a30 30 0 0 1 30 30v14a30 30 0 0 1-30 30h-26" fill="none" stroke="${body}" stroke-width="18"/>
    <path d="M126 168h140v104a34 34 0 0 1-34 34h-72a34 34 0 0 1-34-34z" fill="${body}"/>
    <path d="M126 168h140v38c-24 14-44-10-70 4s-46 8-70-4z" fill="${light}"/>
    <ellipse cx="196" cy="168" rx="70" ry="13" fill="${light}"/><ellipse cx="196" cy="169" rx="58" ry="9" fill="${dark}"/>`,
  // The rim's radius of 108 is half the bowl's width of 216, so it covers the straight upper edge
  // exactly.
  bowl: ({ body, light, dark }) => `
    <path d="M92 196h216c0 66-46 106-80 110h-56c-34-4-80-44-80-110z" fill="${body}"/>
    <path d="M92 196h216c0 12-2 22-4 32-40 14-74-8-108 4-34 10-66 8-100-4-2-10-4-20-4-32z" fill="${light}" opacity=".85"/>
    <ellipse cx="200" cy="196" rx="108" ry="18" fill="${light}"/><ellipse cx="200" cy="198" rx="94" ry="13" fill="${dark}" opacity=".75"/>`,
  // Stems start at 150, below the mouth at 138, and the vase painted over them makes them come out
  // of its neck.
  vase: ({ body, light, dark }) => `
    <g fill="none" stroke="${dark}" stroke-width="4"><path d="M200 150C196 96 168 74 150 58M200 150c4-50 26-66 44-88M200 150V48"/></g>
    <g fill="${body}" opacity=".75"><ellipse cx="148" cy="56" rx="15" ry="10" transform="rotate(40 148 56)"/><ellipse cx="246" cy="60" rx="15" ry="10" transform="rotate(-48 246 60)"/><ellipse cx="200" cy="42" rx="10" ry="16"/></g>
    <path d="M176 138h48c-2 34 46 52 46 106 0 40-26 62-44 62h-52c-18 0-44-22-44-62 0-54 48-72 46-106z" fill="${body}"/>
    <path d="M134 222c40 16 90-14 132 0 3 8 4 14 4 22-46-8-92 18-140 2 0-9 2-17 4-24z" fill="${light}" opacity=".85"/>
    <ellipse cx="200" cy="138" rx="24" ry="6" fill="${dark}"/>`,
  // Radii of 112 and 104 leave a border of 8 units.
  plate: ({ body, light, dark }) => `
    <circle cx="200" cy="196" r="112" fill="${body}"/><circle cx="200" cy="196" r="104" fill="${light}"/>
    <circle cx="200" cy="196" r="72" fill="none" stroke="${body}" stroke-width="3" opacity=".6"/>
    <g fill="none" stroke="${dark}" stroke-width="4" stroke-linecap="round" opacity=".8"><path d="M200 240c-6-40 2-62 24-84M200 214c-16-6-26-18-28-34M204 196c16 0 28-6 34-20"/></g>`,
  // Spout and handle are painted before the belly, which hides where they begin.
  teapot: ({ body, light, dark }) => `
    <path d="M270 214c34-8 36-44 62-50" fill="none" stroke="${body}" stroke-width="20" stroke-linecap="round"/>
    <path d="M124 196c-50-12-62 64 2 66" fill="none" stroke="${dark}" stroke-width="12"/>
    <path d="M196 160c58 0 86 34 86 76 0 46-36 70-60 70h-52c-24 0-60-24-60-70 0-42 28-76 86-76z" fill="${body}"/>
    <path d="M150 172c12-22 80-22 92 0z" fill="${light}"/><circle cx="196" cy="148" r="10" fill="${dark}"/>
    <path d="M112 226c50 16 112-16 168 2" fill="none" stroke="${light}" stroke-width="8" opacity=".8"/>`,
  // The wax runs down to 264 and the dish starts at 254, so the candle sits in it.
  candle: ({ body, light, dark }) => `
    <path d="M200 92c18 24 14 42 0 46-14-4-18-22 0-46z" fill="${body}"/><path d="M200 134v20" stroke="${dark}" stroke-width="4"/>
    <path d="M160 152h80v112h-80z" fill="${light}"/><path d="M160 152h80v18c-14 10-22 26-32 6-12-14-24 18-48 2z" fill="${body}" opacity=".35"/>
    <path d="M130 254h140v30a22 22 0 0 1-22 22h-96a22 22 0 0 1-22-22z" fill="${body}"/>`,
  // The light band follows the shade's slanted sides: 126 and 274 are its edges at height 160. A
  // new slope needs new numbers there.
  lamp: ({ body, light, dark }) => `
    <path d="M154 92h92l40 96H114z" fill="${body}"/><path d="M126 160l-12 28h172l-12-28z" fill="${light}" opacity=".7"/>
    <path d="M200 188v104" stroke="${dark}" stroke-width="10"/><path d="M152 306c0-14 20-22 48-22s48 8 48 22z" fill="${dark}"/>`,
  // The seam is 54 long, the full height of the pocket. The hem ends at 300, level with the
  // table's edge.
  apron: ({ body, light, dark }) => `
    <path d="M160 92c0-40 80-40 80 0" fill="none" stroke="${dark}" stroke-width="8"/>
    <path d="M156 88h88c4 44 20 62 44 72v120a20 20 0 0 1-20 20H132a20 20 0 0 1-20-20V160c24-10 40-28 44-72z" fill="${body}"/>
    <path d="M150 206h100v38a16 16 0 0 1-16 16h-68a16 16 0 0 1-16-16z" fill="${light}" opacity=".9"/><path d="M200 206v54" stroke="${body}" stroke-width="4"/>`,
  // Cover and spine meet at 126 and are both 220 high, so they have to change together.
  book: ({ body, light, dark }) => `
    <path d="M126 86h152a10 10 0 0 1 10 10v200a10 10 0 0 1-10 10H126z" fill="${body}"/><path d="M112 98a14 14 0 0 1 14-12v220a14 14 0 0 1-14-12z" fill="${dark}"/>
    <circle cx="206" cy="170" r="36" fill="${light}"/><path d="M164 236h84M178 256h56" stroke="${light}" stroke-width="8" stroke-linecap="round"/>`,
  // The pot comes last and hides the handles' lower ends, which reach 204 while its top is at 196.
  // The stripe ends at 129 and 271, just inside the sloping sides.
  tools: ({ body, light, dark }) => `
    <g stroke-linecap="round" stroke-width="14"><path d="M148 204L118 92" stroke="${dark}"/><path d="M186 204l-6-126" stroke="${body}"/><path d="M222 204l14-120" stroke="${dark}"/><path d="M254 204l34-100" stroke="${body}"/></g>
    <path d="M108 60l20 0 6 40-20 4z" fill="${light}"/><ellipse cx="179" cy="64" rx="13" ry="24" fill="${light}"/><path d="M224 52h28l-6 40h-20z" fill="${light}"/><circle cx="292" cy="90" r="15" fill="none" stroke="${light}" stroke-width="7"/>
    <path d="M124 196h152l-14 94a18 18 0 0 1-18 16h-88a18 18 0 0 1-18-16z" fill="${body}"/><path d="M129 226h142" stroke="${light}" stroke-width="8"/>`,
  // The leaves meet at 214, behind the rim, which spans 200 to 224 and is painted last.
  plant: ({ body, light, dark }) => `
    <g fill="${dark}"><path d="M200 214C120 196 112 120 126 88c46 14 78 62 74 126z"/><path d="M200 214c80-18 90-84 78-116-48 8-80 56-78 116z"/></g><path d="M200 214C168 150 180 84 202 56c26 36 30 104-2 158z" fill="${dark}" opacity=".8"/>
    <path d="M138 208h124l-14 84a16 16 0 0 1-16 14h-64a16 16 0 0 1-16-14z" fill="${body}"/><path d="M132 200h136v24H132z" fill="${light}"/>`,
  // The straps end at 150, four units below the bag's upper edge, so no gap shows.
  bag: ({ body, light, dark }) => `
    <path d="M156 150c0-84 88-84 88 0" fill="none" stroke="${dark}" stroke-width="10"/>
    <path d="M112 146h176l14 144a14 14 0 0 1-14 16H112a14 14 0 0 1-14-16z" fill="${body}"/><circle cx="200" cy="226" r="34" fill="${light}"/><path d="M184 234c0-24 32-24 32 0z" fill="${body}"/>`,
  // The label is as wide as the body, from 140 to 260, and has to follow it if that changes.
  bottle: ({ body, light, dark }) => `
    <path d="M176 70h48v40h-48z" fill="${dark}"/><path d="M174 106h52c0 34 34 36 34 76v108a16 16 0 0 1-16 16h-88a16 16 0 0 1-16-16V182c0-40 34-42 34-76z" fill="${body}"/>
    <path d="M140 200h120v66H140z" fill="${light}"/><path d="M160 222h80M172 242h56" stroke="${dark}" stroke-width="6" stroke-linecap="round" opacity=".7"/>`,
  // The sleeve covers the record's left side up to 274, so the record seems to slide out of it.
  vinyl: ({ body, light, dark }) => `
    <circle cx="242" cy="198" r="98" fill="${dark}"/><g fill="none" stroke="${light}" opacity=".18" stroke-width="2"><circle cx="242" cy="198" r="82"/><circle cx="242" cy="198" r="66"/><circle cx="242" cy="198" r="50"/></g>
    <path d="M76 100h198v198H76z" fill="${body}"/><circle cx="175" cy="199" r="56" fill="${light}"/><path d="M119 199a56 56 0 0 0 112 0z" fill="${dark}" opacity=".55"/>`,
  // Both sides mirror each other around 200. The band reaches 238, well inside the cups that start
  // at 212.
  headphones: ({ body, light, dark }) => `
    <path d="M106 238v-26a94 94 0 0 1 188 0v26" fill="none" stroke="${dark}" stroke-width="18"/>
    <rect x="84" y="212" width="56" height="92" rx="24" fill="${body}"/><rect x="260" y="212" width="56" height="92" rx="24" fill="${body}"/>
    <rect x="126" y="226" width="18" height="64" rx="9" fill="${light}"/><rect x="256" y="226" width="18" height="64" rx="9" fill="${light}"/>`,
  // Coordinates describe an upright guitar, and the group then turns it by 28 degrees around the
  // centre. Edit it as if it stood straight.
  guitar: ({ body, light, dark }) => `
    <g transform="rotate(28 200 200)"><path d="M190 40h20v130h-20z" fill="${dark}"/><path d="M182 20h36v34h-36z" fill="${dark}"/>
    <path d="M200 150c34 0 50 22 44 46-4 16 22 26 22 62 0 38-32 60-66 60s-66-22-66-60c0-36 26-46 22-62-6-24 10-46 44-46z" fill="${body}"/>
    <circle cx="200" cy="214" r="22" fill="${dark}"/><path d="M172 270h56" stroke="${dark}" stroke-width="10"/><path d="M195 40v230M205 40v230" stroke="${light}" stroke-width="2"/></g>`,
  // The collar line repeats the neckline's curve in the other direction, so both need the same
  // control points.
  shirt: ({ body, light, dark }) => `
    <path d="M148 92l-66 40 26 56 30-14v126a10 10 0 0 0 10 10h104a10 10 0 0 0 10-10V174l30 14 26-56-66-40c-16 30-88 30-104 0z" fill="${body}"/>
    <path d="M148 92c16 30 88 30 104 0" fill="none" stroke="${dark}" stroke-width="6" opacity=".5"/><circle cx="200" cy="212" r="30" fill="${light}"/><path d="M178 220l14-22 10 14 8-8 12 16z" fill="${body}"/>`,
  // Two ellipses 10 units apart form the side wall. The pan is left of the centre to make room for
  // its handle.
  pan: ({ body, light, dark }) => `
    <path d="M262 232l86-40" stroke="${dark}" stroke-width="18" stroke-linecap="round"/><ellipse cx="172" cy="238" rx="110" ry="52" fill="${dark}"/><ellipse cx="172" cy="228" rx="110" ry="50" fill="${body}"/><ellipse cx="172" cy="228" rx="92" ry="39" fill="${dark}"/>
    <path d="M120 224c4-26 60-34 80-14 26-2 36 24 10 34-30 14-92 8-90-20z" fill="${light}"/><circle cx="166" cy="224" r="14" fill="${body}"/>`,
  // The strap ends at 264, before the rounded corner begins at 274, so it can run the full height.
  notebook: ({ body, light, dark }) => `
    <rect x="112" y="92" width="176" height="214" rx="14" fill="${body}"/><path d="M248 92h16v214h-16z" fill="${dark}" opacity=".55"/>
    <rect x="136" y="130" width="88" height="44" rx="6" fill="${light}"/><path d="M150 148h60M150 160h40" stroke="${dark}" stroke-width="4" opacity=".6"/>`,
  // The lens is three circles around one centre; the small highlight is shifted up and to the
  // left.
  camera: ({ body, light, dark }) => `
    <path d="M158 130l14-26h56l14 26z" fill="${dark}"/><rect x="92" y="128" width="216" height="176" rx="24" fill="${body}"/><path d="M92 168h216v60H92z" fill="${light}" opacity=".35"/>
    <circle cx="200" cy="216" r="62" fill="${dark}"/><circle cx="200" cy="216" r="46" fill="${light}" opacity=".9"/><circle cx="200" cy="216" r="26" fill="${dark}"/><circle cx="190" cy="206" r="8" fill="${light}"/>`,
} satisfies Record<string, Drawing>;

/**
 * Follows the keys above, so a new drawing is a valid subject at once. `satisfies` keeps those
 * keys; a Record annotation would widen them to string.
 */
export type ObjectName = keyof typeof OBJECTS;

/**
 * Narrows a subject from a URL. An own-key test is needed because `in` would also accept
 * "toString".
 */
export const isObjectName = (name: string): name is ObjectName => Object.hasOwn(OBJECTS, name);

/**
 * The shadow is painted after the table and before the object, centred at 308, so it shows around
 * the object's foot.
 */
export const onTable = (name: ObjectName, palette: Palette): string => `
  <path d="M0 0h400v400H0z" fill="${palette.wall}"/><path d="M0 ${TABLE_TOP}h400v100H0z" fill="${palette.table}"/>
  <ellipse cx="204" cy="308" rx="112" ry="13" fill="${palette.dark}" opacity=".16"/>${OBJECTS[name](palette)}`;
