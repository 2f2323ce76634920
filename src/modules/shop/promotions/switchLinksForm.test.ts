import { switchLinksForm } from './switchLinksForm';

const [earning, notEarning] = ['AFFILIATE_LINK_MONETIZATION', 'NON_AFFILIATE_LINK_MONETIZATION'];

test.each([
  [[], undefined],
  [['ANOTHER_GROUP'], undefined],
  [[earning], 'monetized'],
  [[notEarning], 'nonMonetized'],
  [[earning, notEarning], 'nonMonetized'],
])('the groups %j are offered the form %s', (groups, offer) => {
  expect(switchLinksForm(groups)).toBe(offer);
});
