export { StatsigClientExpo as FlagKit } from '@statsig/expo-bindings';
