/*
 * Holds the fixed proportions by which an account's totals are split into countries, cities,
 * devices, referrers and music platforms. The country tables are built from a home region plus
 * shared blocks, and the account's story selects one of them. The order of keys matters as well as
 * the shares: linkActivity reports the first key of a table as the top segment, without comparing
 * values.
 */
import type { Story } from '../../base/people.ts';

/** Shares of an account's views by segment. Each table in this file adds up to about 1. */
export const DEVICES = { mobile: 0.81, desktop: 0.145, tablet: 0.035, other: 0.01 };

/**
 * City name to share of all the account's views, not of its country's views.
 */
type Cities = Record<string, number>;
type Countries = Record<string, { name: string; cities: Cities }>;

/**
 * Adds 0.395 to each table that includes it. Its keys must differ from those of the home
 * countries, since a later spread replaces a whole country.
 */
const SHARED: Countries = {
  GB: { name: 'United Kingdom', cities: { London: 0.06, Manchester: 0.02, Bristol: 0.015 } },
  US: { name: 'United States', cities: { 'New York': 0.04, 'Los Angeles': 0.03, Chicago: 0.015, Austin: 0.01 } },
  DE: { name: 'Germany', cities: { Berlin: 0.045, Hamburg: 0.015, Munich: 0.015 } },
  FR: { name: 'France', cities: { Paris: 0.045, Lyon: 0.015 } },
  NL: { name: 'Netherlands', cities: { Amsterdam: 0.025 } },
  IT: { name: 'Italy', cities: { Milan: 0.015, Rome: 0.01 } },
  AU: { name: 'Australia', cities: { Melbourne: 0.01 } },
  JP: { name: 'Japan', cities: { Tokyo: 0.01 } },
};

/** A few visitors from each of many countries, fewer and fewer down the table. */
const FAR_AWAY: Countries = Object.fromEntries(
  [
    ['BE', 'Belgium', 'Brussels'],
    ['CH', 'Switzerland', 'Zurich'],
    ['IE', 'Ireland', 'Dublin'],
    ['CA', 'Canada', 'Toronto'],
    ['AT', 'Austria', 'Vienna'],
    ['DK', 'Denmark', 'Copenhagen'],
    ['PL', 'Poland', 'Kraków'],
    ['SE', 'Sweden', 'Gothenburg'],
    ['AO', 'Angola', 'Luanda'],
    ['NO', 'Norway', 'Oslo'],
    ['MX', 'Mexico', 'Mexico City'],
    ['KR', 'South Korea', 'Seoul'],
    ['FI', 'Finland', 'Helsinki'],
    ['CZ', 'Czechia', 'Prague'],
    ['CV', 'Cape Verde', 'Praia'],
    ['GR', 'Greece', 'Athens'],
    ['AR', 'Argentina', 'Buenos Aires'],
    ['NZ', 'New Zealand', 'Wellington'],
    ['LU', 'Luxembourg', 'Luxembourg'],
    ['IN', 'India', 'Jaipur'],
    ['HU', 'Hungary', 'Budapest'],
    ['MA', 'Morocco', 'Safi'],
    ['RO', 'Romania', 'Cluj-Napoca'],
    ['SG', 'Singapore', 'Singapore'],
    ['ZA', 'South Africa', 'Cape Town'],
    ['MZ', 'Mozambique', 'Maputo'],
    ['HR', 'Croatia', 'Zagreb'],
    ['CL', 'Chile', 'Valparaíso'],
    ['TR', 'Turkey', 'Istanbul'],
    ['EE', 'Estonia', 'Tallinn'],
    ['SI', 'Slovenia', 'Ljubljana'],
    ['TW', 'Taiwan', 'Taipei'],
    ['CO', 'Colombia', 'Medellín'],
    ['IL', 'Israel', 'Tel Aviv'],
    ['LT', 'Lithuania', 'Vilnius'],
    ['AE', 'United Arab Emirates', 'Dubai'],
    ['NG', 'Nigeria', 'Lagos'],
    ['IS', 'Iceland', 'Reykjavík'],
    ['LV', 'Latvia', 'Riga'],
    ['UY', 'Uruguay', 'Montevideo'],
    ['TH', 'Thailand', 'Chiang Mai'],
    ['MT', 'Malta', 'Valletta'],
  ].map(([code = '', name = '', city = ''], index) => [code, { name, cities: { [city]: 0.005 * 0.95 ** index } }]),
);

/**
 * The home cities come to 0.432, Spain and Brazil to 0.123, the shared countries to 0.395 and the
 * long tail to about 0.09. Portugal stands first so that it is reported as the top country.
 */
const PORTUGAL: Countries = {
  PT: {
    name: 'Portugal',
    cities: { Lisbon: 0.25, Porto: 0.11, Coimbra: 0.03, Faro: 0.02, Braga: 0.014, Évora: 0.008 },
  },
  ES: { name: 'Spain', cities: { Madrid: 0.045, Barcelona: 0.04, Seville: 0.009 } },
  BR: { name: 'Brazil', cities: { 'São Paulo': 0.022, Recife: 0.007 } },
  ...SHARED,
  ...FAR_AWAY,
};
/**
 * The long tail is left out here. It has its own SE, NO, DK and CA, and spreading it last would
 * replace those entries, cities included, instead of merging them.
 */
const SWEDEN: Countries = {
  SE: { name: 'Sweden', cities: { Stockholm: 0.2, Gothenburg: 0.09, Malmö: 0.05 } },
  NO: { name: 'Norway', cities: { Oslo: 0.06, Bergen: 0.02 } },
  DK: { name: 'Denmark', cities: { Copenhagen: 0.05 } },
  // Namesake of the London in `SHARED`.
  CA: { name: 'Canada', cities: { London: 0.02 } },
  ...SHARED,
};
const BRAZIL: Countries = {
  BR: { name: 'Brazil', cities: { 'São Paulo': 0.5, 'Rio de Janeiro': 0.2, Curitiba: 0.1 } },
  PT: { name: 'Portugal', cities: { Lisbon: 0.1 } },
};

/**
 * The empty story borrows a table only to satisfy the type: its typical views are 0, so there is
 * nothing to split.
 */
const COUNTRIES: Record<Story, Countries> = { potter: PORTUGAL, musician: SWEDEN, beginner: BRAZIL, empty: BRAZIL };

/**
 * The name alone doesn't identify a city; it takes the country code as well.
 */
export type City = { name: string; countryCode: string; share: number };

/**
 * Flattens the table into one row per city, country by country in table order. For the musician
 * London appears twice, as GB with 0.06 and as CA with 0.02.
 */
export const citiesOf = (story: Story): City[] =>
  Object.entries(COUNTRIES[story]).flatMap(([countryCode, { cities }]) =>
    Object.entries(cities).map(([name, share]) => ({ name, countryCode, share })),
  );

/**
 * Knows only the countries in the story's own table and otherwise returns the code: FR gives
 * "France" for the potter but "FR" for the beginner.
 */
export const countryName = (story: Story, code: string): string => COUNTRIES[story][code]?.name ?? code;

/**
 * Keep the largest share first in each story, because the first key is reported as the top
 * referrer.
 */
export const REFERRERS: Record<Story, Record<string, number>> = {
  potter: { instagram: 0.46, direct: 0.17, tiktok: 0.14, pinterest: 0.1, google: 0.07, facebook: 0.04, youtube: 0.02 },
  musician: { instagram: 0.34, spotify: 0.2, tiktok: 0.16, direct: 0.13, youtube: 0.11, google: 0.04, x: 0.02 },
  beginner: { instagram: 0.8, direct: 0.2 },
  empty: { direct: 1 },
};

/** The share of visitors who sign up to a mailing list through its form on the page. */
export const SIGN_UPS: Record<Story, { email: number; sms: number }> = {
  potter: { email: 0.014, sms: 0 },
  musician: { email: 0.009, sms: 0.004 },
  beginner: { email: 0, sms: 0 },
  empty: { email: 0, sms: 0 },
};

export const MUSIC_PLATFORMS = { spotify: 0.62, apple_music: 0.23, youtube_music: 0.1, deezer: 0.05 };
