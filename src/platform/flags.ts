export { StatsigClientExpo as FlagClient } from '@statsig/expo-bindings';
