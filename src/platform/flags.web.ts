export { StatsigClient as FlagClient } from '@statsig/js-client';
