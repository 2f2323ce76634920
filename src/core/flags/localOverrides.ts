import { createStore } from 'zustand';
import type { FeatureFlagDefaults } from './FeatureFlagDefaults';

type Defaults = typeof FeatureFlagDefaults;
type Values = Defaults['gates'] &
  Defaults['userGates'] &
  Defaults['configs'] &
  Defaults['userConfigs'] &
  Defaults['experiments'];

/** Overrides served values, for trying or testing both sides of a flag. The app itself sets none. */
export const localOverrides = createStore<Partial<Values>>(() => ({}));
