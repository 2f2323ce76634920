/*
 * Defines the causes of the support banner, what each one shows and links to, and which of them a
 * creator can pick. The stored value is the key for both: donationContent gives the content, and
 * offeredCauses filters the options for the form.
 */
import type { ComponentType } from 'react';
import { externalPage, sitePage } from '@/core/settings/externalPage';
import { supportLinks } from '@/core/settings/supportLinks';
import { HeartLogo, VoterLogo } from './causeLogos';

/** What the support banner of a page can stand for. */
export const CrisisTypes = {
  BLM: 'BLM',
  DONATION: 'DONATION',
  ANTIWAR: 'ANTIWAR',
  TURKEY_SYRIA_EARTHQUAKE: 'TURKEY_SYRIA_EARTHQUAKE',
  PRIDE_2023: 'PRIDE_2023',
  VOTER_REGISTRATION: 'VOTER_REGISTRATION',
  WORLD_MENTAL_HEALTH_DAY: 'WORLD_MENTAL_HEALTH_DAY',
  LA_FIRES: 'LA_FIRES',
} as const;
/**
 * The union of the values above. A cause added there doesn't compile until donationContent has an
 * entry for it, but nothing demands an option in the list of choices.
 */
export type CrisisTypes = (typeof CrisisTypes)[keyof typeof CrisisTypes];

type Content = {
  /** The page that the banner leads to. */
  learnMoreLinkUrl: string;
  img: ComponentType;
  /** The help article about the cause. Empty if there is none. */
  supportLink: string;
};

/**
 * For causes that share the heart logo and lead to a page given by sitePage. Without a second
 * argument there is no help article, as with WORLD_MENTAL_HEALTH_DAY.
 */
const campaign = (profile: string, supportLink = ''): Content => ({
  learnMoreLinkUrl: sitePage(profile),
  img: HeartLogo,
  supportLink,
});

export const donationContent: Readonly<Record<CrisisTypes, Content>> = {
  DONATION: campaign('donations', supportLinks.DONATIONS),
  BLM: campaign('ACTION', supportLinks.DONATIONS),
  ANTIWAR: campaign('withukraine', supportLinks.CAUSE_UKRAINE),
  TURKEY_SYRIA_EARTHQUAKE: campaign('earthquakesupport', supportLinks.CAUSE_TURKEY_SYRIA_EARTHQUAKE),
  PRIDE_2023: campaign('PrideMonth', supportLinks.CAUSE_PRIDE_2023),
  VOTER_REGISTRATION: {
    learnMoreLinkUrl: externalPage('https://vote.corvessa.com'),
    img: VoterLogo,
    supportLink: '',
  },
  WORLD_MENTAL_HEALTH_DAY: campaign('worldmentalhealthday'),
  LA_FIRES: campaign('lawildfires', supportLinks.CAUSE_LA_FIRES),
};

/** A retired cause can be kept, but not chosen again. The labels aren't translated. */
const choices = [
  { value: CrisisTypes.VOTER_REGISTRATION, label: 'U.S. Voter Registration', isRetired: true },
  { value: CrisisTypes.ANTIWAR, label: '#StandWithUkraine', isRetired: true },
  { value: CrisisTypes.BLM, label: 'Anti-Racism' },
  { value: CrisisTypes.TURKEY_SYRIA_EARTHQUAKE, label: 'Türkiye-Syria earthquake', isRetired: true },
  { value: CrisisTypes.PRIDE_2023, label: 'Pride' },
  { value: CrisisTypes.WORLD_MENTAL_HEALTH_DAY, label: 'World Mental Health Day' },
  { value: CrisisTypes.LA_FIRES, label: 'Los Angeles Fire Relief' },
];

/**
 * The form passes the cause it currently shows. 'ANTIWAR' gives five options, itself first, and
 * 'BLM' gives the four that aren't retired. Once another cause is picked, the retired one drops
 * out.
 */
export const offeredCauses = (storedCause: string) =>
  choices.filter(({ value, isRetired }) => !isRetired || value === storedCause);
