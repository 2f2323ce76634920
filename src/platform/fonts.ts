import { loadAsync, type FontFamilyDefinition } from 'expo-font';
import { typefaces, type Faces } from './fontFaces';

/** Loads the fonts that must be ready before the first screen renders. */
export function loadFonts(): Promise<void> {
  return loadAsync(Object.entries(typefaces).map(family));
}

/** Loads a font that only a few screens need. */
export function loadFont(name: string, face: number): Promise<void> {
  return loadAsync(name, face);
}

function family([fontFamily, [face, extraBold]]: [string, Faces]): FontFamilyDefinition {
  const fontDefinitions = extraBold
    ? [
        { path: face, weight: 400 },
        { path: extraBold, weight: 800 },
      ]
    : [{ path: face }];
  return { fontFamily, fontDefinitions };
}
