/*
 * Wraps the platform's gradient so that `colors` can be left out, which gives plain white.
 */
import { LinearGradient as PlatformGradient, type LinearGradientProps } from '@/platform/LinearGradient';

type Props = Omit<LinearGradientProps, 'colors'> & Partial<Pick<LinearGradientProps, 'colors'>>;

export function LinearGradient({ colors = ['#fff', '#fff'], ...others }: Props) {
  return <PlatformGradient colors={colors} {...others} />;
}
