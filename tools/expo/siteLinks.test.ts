import { DeeplinkRouteMap } from '@/navigation/deepLinks/DeeplinkRouteMap';
import { sections } from './siteLinks';

test('Android hands the app every link of the site that it has a screen for', () => {
  const known = Object.keys(DeeplinkRouteMap).map((path) => path.split('/')[1]);
  // Third-party OAuth callbacks arrive through the app's own URL scheme.
  expect(sections).toEqual(expect.arrayContaining(known.filter((section) => section !== 'api')));
});
