import { AppRegistry, type RootTag } from 'react-native';
import { followPressKeys } from './pressKeys';

/** In a browser the root tag is an element, which the phone's types don't know. */
export function startInPage(name: string): void {
  followPressKeys();
  AppRegistry.runApplication(name, {
    // oxlint-disable-next-line typescript/no-unsafe-type-assertion -- see above
    rootTag: document.getElementById('root') as unknown as RootTag,
    initialProps: {},
  });
}
