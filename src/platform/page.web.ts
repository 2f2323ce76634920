import { AppRegistry, type RootTag } from 'react-native';
import { followPressKeys } from './pressKeys.web';

/** In a browser the root tag is an element, which the phone's types don't know. */
export function runInBrowser(name: string): void {
  followPressKeys();
  addStyles(coveredScreens, otherTabs);
  AppRegistry.runApplication(name, {
    // oxlint-disable-next-line typescript/no-unsafe-type-assertion -- see above
    rootTag: document.getElementById('root') as unknown as RootTag,
    initialProps: {},
  });
}

export const isPopup = (): boolean => window.opener !== null;

/**
 * Both kinds of stack take a covered screen out of the layout here. A long list on it would measure its rows as
 * nothing, draw dozens more to fill itself, and be somewhere else when the user comes back.
 */
const coveredScreens = `div[style*="display: none"]:is([aria-hidden="true"], :has(> [aria-hidden="true"])) {
  display: flex !important;
  content-visibility: hidden;
}`;

/** The tabs that aren't selected only lie behind the one that is: a keyboard would reach and work their controls. */
const otherTabs = `div[style*="z-index: -1"] > [aria-hidden="true"] {
  content-visibility: hidden;
}`;

function addStyles(...rules: string[]): void {
  const sheet = document.createElement('style');
  sheet.textContent = rules.join('\n');
  document.head.append(sheet);
}
