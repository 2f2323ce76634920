export { StatsigClient as FlagKit } from '@statsig/js-client';
