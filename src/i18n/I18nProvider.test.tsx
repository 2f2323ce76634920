/*
 * Covers the path from the device language and the Brazil experiment to the text on screen, and
 * the lookups that work without a component. The first test renders the real providers and flips
 * the experiment while a screen is open; the others call functions directly or render a single
 * `RichText`. The language store is shared: the first test empties it and ends in English, which
 * the later ones expect.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { localOverrides } from '@/core/flags/localOverrides';
import { LocaleProvider, useLocale } from '@/core/locale';
import { chooseLanguage } from './chooseLanguage';
import { findText } from './findText';
import { I18nProvider } from './I18nProvider';
import { i18nInstance, useLanguageStore } from './language';
import { RichText } from './RichText';
import { useTranslation } from './useTranslation';

jest.mock('expo-localization', () => ({ getLocales: () => [{ languageTag: 'pt-BR' }] }));

let mounts = 0;

function Screen() {
  const { t } = useTranslation();
  const { locale } = useLocale();
  // The initialiser runs once per mount, so `mounts` counts mounts rather than renders.
  useState(() => (mounts += 1));
  return <Text>{`${t('signIn:login')} ${locale}`}</Text>;
}

/** Signing in or out remounts everything below `LocaleProvider`, which the key simulates. */
const app = (user: string) => (
  <LocaleProvider>
    <I18nProvider key={user}>
      <Screen />
    </I18nProvider>
  </LocaleProvider>
);

const setBrazilExperiment = (variant: string) =>
  act(async () => localOverrides.setState({ mobile_app_brazil: { variant } }));

test('texts and locale follow the experiment on open screens, also after signing in again', async () => {
  // No texts have loaded yet.
  useLanguageStore.setState(useLanguageStore.getInitialState(), true);
  await render(app('nobody'));
  // The provider renders nothing until a language has loaded, hence the waiting `findByText`.
  expect(await screen.findByText('Log in en-US')).toBeOnTheScreen();

  await screen.rerender(app('ana'));
  await setBrazilExperiment('test');
  expect(await screen.findByText('Entrar pt-BR')).toBeOnTheScreen();
  expect(i18nInstance.t('Global:cancel')).toBe('Cancelar');
  // A text may stay English while Portuguese is selected.
  expect(i18nInstance.t('Global:earnings')).toBe('Earnings');

  await setBrazilExperiment('control');
  expect(await screen.findByText('Log in en-US')).toBeOnTheScreen();
  expect(i18nInstance.t('Global:cancel')).toBe('Cancel');
  // One mount for each user: neither language change added another.
  expect(mounts).toBe(2);
});

// Language and locale are chosen separately: `fr-FR` keeps its locale with English texts, and
// `en-GB` gets `en-US`.
test.each([
  ['pt-PT', { pt: true, fr: false }, { language: 'pt', locale: 'pt-PT' }],
  ['pt-BR', { pt: false, fr: true }, { language: 'pt', locale: 'pt-BR' }],
  ['fr-FR', { pt: true, fr: true }, { language: 'en', locale: 'fr-FR' }],
  ['en-GB', { pt: false, fr: false }, { language: 'en', locale: 'en-US' }],
])('a device in %s with %o enabled', (deviceLocale, enabled, choice) => {
  expect(chooseLanguage(deviceLocale, enabled)).toEqual(choice);
});

test('the count selects singular or plural', () => {
  expect([0, 1, 2].map((count) => i18nInstance.t('ShopCollection:productDescription', { count }))).toEqual([
    '0 Products',
    '1 Product',
    '2 Products',
  ]);
  // `count` picks the plural even though this text doesn't show the number.
  expect(i18nInstance.t('Shop:add.product.addModal.title', { count: 3 })).toBe('Products added');
});

test('findText finds a runtime key, and does not mistake a plain title for one', () => {
  expect(findText('Global:shop')).toBe('Shop');
  expect(findText('LinkEditor:messages.UNSAFE_URL.heading')).toBe('');
  // `constructor` is inherited by plain objects, so a lookup that ignores ownership would find it.
  for (const title of ['Step 2: the shop', 'Global:nothing', 'constructor']) expect(findText(title)).toBeUndefined();
});

test('values cannot inject tags or placeholders into a rich text', async () => {
  const link = <Text role="link" />;
  await render(
    <Text testID="line">
      <RichText
        text="Shop:product.commissionAtRetailer"
        values={{ commissionText: '$5', retailer: '<0>Shoes</0> {{commissionText}}' }}
        components={{ 0: link }}
      />
    </Text>,
  );
  // Only the text's own tag becomes a link. The tag and placeholder inside `retailer` stay
  // literal, because splitting comes before filling and filled values aren't scanned again.
  expect(screen.getByRole('link')).toHaveTextContent('$5 commission');
  expect(screen.getByTestId('line')).toHaveTextContent('$5 commission at <0>Shoes</0> {{commissionText}}');
});
