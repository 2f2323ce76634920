/*
 * Shows the wallet wherever the store flag is on, and otherwise only on US devices.
 */
import { useFlag } from '@/core/flags/useFlag';
import { deviceCountry } from '@/platform/locale';

export const useShouldShowWallet = (): boolean => useFlag('mobile_store_enabled') || deviceCountry === 'US';
