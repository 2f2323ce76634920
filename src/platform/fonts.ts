import { loadAsync, type FontFamilyDefinition } from 'expo-font';
import { typefaces, type Faces } from './fontFaces';

/** The app's typefaces, before the first screen. */
export function loadFonts(): Promise<void> {
  return loadAsync(Object.entries(typefaces).map(family));
}

/** A typeface that only a few screens need. */
export function loadFont(name: string, face: number): Promise<void> {
  return loadAsync(name, face);
}

function family([fontFamily, [face, heaviest]]: [string, Faces]): FontFamilyDefinition {
  const fontDefinitions = heaviest
    ? [
        { path: face, weight: 400 },
        { path: heaviest, weight: 800 },
      ]
    : [{ path: face }];
  return { fontFamily, fontDefinitions };
}
