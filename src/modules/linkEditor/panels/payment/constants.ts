/*
 * Default amounts and limits for the payment forms, and the provider types that offer tax.
 */
import { ServiceIntegrationType } from '@/api/generated/enumerations';

// All amounts are in the currency's minor unit.

export const DEFAULT_PRESET_AMOUNTS = [500, 1000, 2000];

export const DEFAULT_OPTIONS = [
  { amount: 1000, title: 'A personalised message video (1 min)' },
  { amount: 5000, title: 'A cover of your favourite song (3 mins)' },
  { amount: 10_000, title: 'An original song (3 mins)' },
];

export const MAX_AMOUNTS = 5;

export const OPTION_MAX_CHARS = 140;

/**
 * The highest amount still allowed. In minor units it is worth $9999, but ¥999900.
 */
export const MAX_PAYMENT_AMOUNT = 999_900;

export const SERVICE_INTEGRATIONS_WITH_TAX: readonly ServiceIntegrationType[] = [
  ServiceIntegrationType.Square,
  ServiceIntegrationType.Paypal,
];
