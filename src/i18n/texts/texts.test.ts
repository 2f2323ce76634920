/*
 * Compares the English and Portuguese texts, so that a key, a placeholder or a tag can't go
 * missing in one language unnoticed. The first test checks the sets of keys, the second the markup
 * inside each text, and the third two rules within one language. The second test walks the English
 * keys, which is enough because the first demands the same keys in Portuguese. Where a check
 * filters down to the offenders and expects an empty list, a failure names them.
 */
import type { Texts } from '../translate';
import { english } from './english';
import { portuguese } from './portuguese';

/** The least number of texts in each namespace, so that none gets lost. Adding one needs no edit here. */
const keysPerNamespace = {
  signIn: 7,
  onboarding: 10,
  onboardingAppearanceSelection: 10,
  thankYou: 3,
  preNotifications: 5,
  appTrackingTransparency: 3,
  Global: 67,
  Navigation: 1,
  pages: 5,
  uiMobile: 6,
  Permissions: 5,
  Media: 20,
  OpenSourceLibraries: 1,
  AppUpdatePrompt: 3,
  AppOutagePrompt: 3,
  AppErrorBoundary: 2,
  Deeplinking: 5,
  ComingSoon: 4,
  Input: 1,
  CountdownTimer: 4,
  DatePicker: 1,
  Timezone: 2,
  FetchApi: 2,
  LinkApps: 32,
  LinkOperations: 12,
  LinksList: 23,
  LinkArchive: 1,
  AutoMonetize: 8,
  MoveLinkIntoCollection: 8,
  LinksPreviewBottomSheet: 4,
  LinkCollectionActionSheet: 12,
  ConfirmationActionSheet: 10,
  LinkEditorList: 26,
  LinkInBio: 3,
  LinkEditorApi: 5,
  AddNewLink: 32,
  SearchLinkAppsModalScreen: 4,
  LinkEditor: 99,
  LinkTypeMenu: 25,
  LinkConfigPanelHeader: 25,
  ConfigButtons: 33,
  LinkNames: 51,
  EditLinkDetails: 4,
  ExpressLink: 17,
  ThumbnailEditor: 6,
  ConfigPanel: 386,
  Gate: 19,
  URL: 8,
  productConfig: 2,
  paymentConfig: 56,
  Profile: 107,
  Appearance: 41,
  Preview: 9,
  Analytics: 134,
  CreatorCoachScreen: 10,
  NotifySubscribers: 30,
  NotificationLimits: 3,
  NotificationPreview: 8,
  ShareScreens: 26,
  ShareToScreen: 9,
  ShareLinkScreens: 21,
  QRCode: 8,
  ShopScreen: 20,
  ShopCollection: 9,
  Shop: 330,
  Wallet: 9,
  CommissionBonus: 2,
  Settings: 292,
  MyInformationScreen: 7,
  SensitiveMaterialScreen: 9,
  MailingListScreen: 35,
  ShareExtension: 10,
  SocialIntegration: 18,
  SocialFeed: 5,
};

/** In English these texts contain links, or a word that isn't translated. In Portuguese they do without. */
const plainInPortuguese = [
  'Shop:unsafeUrl.body',
  'Shop:sensitiveContent.body',
  'Settings:affiliateProgramSettings.affiliateTokenCreatedSuccess',
];

const en: Texts = english;
const pt: Texts = portuguese;
const keys = Object.keys(en);

test('every namespace has its keys', () => {
  const counts: Record<string, number> = {};
  // The namespace is what stands before the colon: `Shop:unsafeUrl.body` counts towards `Shop`.
  for (const key of keys) {
    const [namespace = ''] = key.split(':');
    counts[namespace] = (counts[namespace] ?? 0) + 1;
  }
  // A namespace that is gone altogether counts as 0, so it is reported too. Higher counts pass,
  // and so does a namespace without an entry in the table.
  const shrunk = Object.entries(keysPerNamespace).filter(([namespace, count]) => (counts[namespace] ?? 0) < count);
  expect(shrunk).toEqual([]);
  // `keys` is copied first because `sort` works in place and the next test shares the array.
  expect(Object.keys(pt).sort()).toEqual([...keys].sort());
});

test.each([
  ['placeholders', /{{\w+}}/g],
  ['tags', /<\/?\w+>/g],
  ['line breaks', /\n/g],
  ['leading and trailing whitespace', /^\s+|\s+$/g],
])('both languages have the same %s', (_, pattern) => {
  // Sorted, because a translation may change the word order: "{{a}} of {{b}}" matches "{{b}}:
  // {{a}}". How often each one occurs still counts. No match gives an empty array.
  const matches = (text: unknown) => String(text).match(pattern)?.sort() ?? [];
  // Compared as strings, since two arrays with the same content are not `===`.
  const different = keys.filter((key) => String(matches(en[key])) !== String(matches(pt[key])));
  expect(different.filter((key) => !plainInPortuguese.includes(key))).toEqual([]);
});

// An example for the second rule: with "{{commissionText}} %" a fixed commission of "$5" would
// read "$5 %".
test.each([
  ['English', english],
  ['Portuguese', portuguese],
])('%s texts are consistent where screens compare or interpolate them', (_, texts) => {
  // Only the quoted phrase enables the button that deletes the account.
  expect(texts['Settings:deleteAccountScreen.confirmationText']).toContain(
    texts['Settings:deleteAccountScreen.confirmDelete'],
  );
  // A commission can be a fixed amount: it arrives with its own sign.
  expect(Object.values(texts).filter((text) => /{{commissionText}}\s?%/.test(String(text)))).toEqual([]);
});
