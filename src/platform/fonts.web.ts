import { Asset } from 'expo-asset';
import { typefaces } from './fontFaces';

// Preloaded: browsers fetch a font only on first use, which leaves that text invisible for one more round trip.
const onEveryScreen = ['Inter-Medium', 'Inter-SemiBold'];
const inFirstList = ['Inter-Regular', 'Inter-Bold'];

export async function loadFonts(): Promise<void> {
  for (const [name, [face, extraBold]] of Object.entries(typefaces)) {
    register(name, face, 400);
    if (extraBold) register(name, extraBold, 800);
  }
  const needed = Promise.all(onEveryScreen.map(fetchFont));
  for (const name of inFirstList) void fetchFont(name);
  await needed;
}

const loading = new Map<string, Promise<void>>();

export function loadFont(name: string, face: number): Promise<void> {
  const pending = loading.get(name);
  if (pending) return pending;
  register(name, face, 400);
  const done = fetchFont(name);
  loading.set(name, done);
  return done;
}

function register(name: string, face: number, weight: number): void {
  const source = `url(${JSON.stringify(Asset.fromModule(face).uri)})`;
  document.fonts.add(new FontFace(name, source, { weight: String(weight), display: 'block' }));
}

/** Never rejects: if the font fails to load, the text renders in the browser's fallback font. */
async function fetchFont(name: string): Promise<void> {
  await document.fonts.load(`1em ${JSON.stringify(name)}`).catch(() => []);
}
