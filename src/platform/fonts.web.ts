import { Asset } from 'expo-asset';
import { typefaces } from './fontFaces';

// A browser fetches a face only when a text first uses it, and that text is invisible for one more round trip.
const onEveryScreen = ['Inter-Medium', 'Inter-SemiBold'];
const inFirstList = ['Inter-Regular', 'Inter-Bold'];

export async function loadFonts(): Promise<void> {
  for (const [name, [face, heaviest]] of Object.entries(typefaces)) {
    register(name, face, 400);
    if (heaviest) register(name, heaviest, 800);
  }
  const needed = Promise.all(onEveryScreen.map(fetched));
  for (const name of inFirstList) void fetched(name);
  await needed;
}

const loading = new Map<string, Promise<void>>();

export function loadFont(name: string, face: number): Promise<void> {
  const begun = loading.get(name);
  if (begun) return begun;
  register(name, face, 400);
  const done = fetched(name);
  loading.set(name, done);
  return done;
}

function register(name: string, face: number, weight: number): void {
  const source = `url(${JSON.stringify(Asset.fromModule(face).uri)})`;
  document.fonts.add(new FontFace(name, source, { weight: String(weight), display: 'block' }));
}

/** Without its face a text still shows, in the browser's own. */
async function fetched(name: string): Promise<void> {
  await document.fonts.load(`1em ${JSON.stringify(name)}`).catch(() => []);
}
