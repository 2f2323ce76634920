/*
 * Checks the choice of form as a table: other groups get none, switched links rule out the
 * monetized form, and the non-monetized group wins over both.
 */
import { switchLinksForm } from './switchLinksForm';

const [earning, notEarning] = ['AFFILIATE_LINK_MONETIZATION', 'NON_AFFILIATE_LINK_MONETIZATION'];

test.each([
  [[], false, undefined],
  [['ANOTHER_GROUP'], false, undefined],
  [[earning], false, 'monetized'],
  [[earning], true, undefined],
  [[notEarning], true, 'nonMonetized'],
  [[earning, notEarning], true, 'nonMonetized'],
])('the groups %j, with links switched: %s, are offered the form %s', (groups, areLinksSwitched, offer) => {
  expect(switchLinksForm(groups, areLinksSwitched)).toBe(offer);
});
