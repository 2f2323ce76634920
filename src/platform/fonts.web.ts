import { Asset } from 'expo-asset';
import { typefaces } from './fontFaces';

/** The browser fetches a face when a text first needs it; these two stand on every screen. */
const needed = ['Inter-Medium', 'Inter-SemiBold'];

export async function loadFonts(): Promise<void> {
  for (const [name, [face, heaviest]] of Object.entries(typefaces)) {
    register(name, face, 400);
    if (heaviest) register(name, heaviest, 800);
  }
  await Promise.all(needed.map(fetched));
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
