import { AppRegistry, type RootTag } from 'react-native';
import { followPressKeys } from './pressKeys';

/** In a browser the root tag is an element, which the phone's types don't know. */
export function startInPage(name: string): void {
  followPressKeys();
  keepCoveredScreensLaidOut();
  AppRegistry.runApplication(name, {
    // oxlint-disable-next-line typescript/no-unsafe-type-assertion -- see above
    rootTag: document.getElementById('root') as unknown as RootTag,
    initialProps: {},
  });
}

/**
 * Both kinds of stack take a covered screen out of the layout here. A long list on it would measure its rows as
 * nothing, draw dozens more to fill itself, and be somewhere else when the user comes back.
 */
function keepCoveredScreensLaidOut(): void {
  const rule = document.createElement('style');
  rule.textContent = `div[style*="display: none"]:is([aria-hidden="true"], :has(> [aria-hidden="true"])) {
    display: flex !important;
    content-visibility: hidden;
  }`;
  document.head.append(rule);
}
