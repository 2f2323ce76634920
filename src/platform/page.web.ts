import { AppRegistry, type RootTag } from 'react-native';
import { installKeyHandlers } from './keyHandlers.web';
import { keepPressTargets } from './pressTarget.web';

export function runInBrowser(name: string): void {
  installKeyHandlers();
  keepPressTargets();
  addStyles(coveredScreens, animatedOnCoveredScreens, inactiveTabs);
  AppRegistry.runApplication(name, {
    // oxlint-disable-next-line typescript/no-unsafe-type-assertion -- on the web the root tag is a DOM element
    rootTag: document.getElementById('root') as unknown as RootTag,
    initialProps: {},
  });
}

export const isPopup = (): boolean => window.opener !== null;

const coveredScreen = 'div[style*="display: none"]:is([aria-hidden="true"], :has(> [aria-hidden="true"]))';

/**
 * Both stack navigators hide a covered screen with `display: none`. A virtualised list on it would measure its rows as
 * 0 high, render dozens more and lose its scroll position. This hides the screen but keeps its layout. With
 * `content-visibility`, Chromium sometimes gave the next screen no size.
 */
const coveredScreens = `${coveredScreen} {
  display: flex !important;
  visibility: hidden;
}`;

/** An entering animation leaves its view visible whatever is around it, so its controls would still be reachable by keyboard. */
const animatedOnCoveredScreens = `${coveredScreen} [style*="visibility: initial"] {
  visibility: inherit !important;
}`;

/** Inactive tabs are only stacked behind the active one, so their controls would still be reachable by keyboard. */
const inactiveTabs = `div[style*="z-index: -1"] > [aria-hidden="true"] {
  content-visibility: hidden;
}`;

function addStyles(...rules: string[]): void {
  const sheet = document.createElement('style');
  sheet.textContent = rules.join('\n');
  document.head.append(sheet);
}
