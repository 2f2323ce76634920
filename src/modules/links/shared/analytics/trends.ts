/*
 * Turns a numeric change into one of three trends, and a trend with its total into the look of an
 * arrow that points up when unrotated.
 */
import { ThemedColors, type ThemedColor } from '@/theme/ColorTokens';

export const AnalyticsTrend = { Positive: 'positive', Negative: 'negative', Neutral: 'neutral' } as const;
export type AnalyticsTrend = (typeof AnalyticsTrend)[keyof typeof AnalyticsTrend];

export function trendOf(change: number | null | undefined): AnalyticsTrend {
  // Zero lands here together with null and undefined, so an unknown change looks like no change.
  if (!change) return AnalyticsTrend.Neutral;
  return change > 0 ? AnalyticsTrend.Positive : AnalyticsTrend.Negative;
}

type ArrowConfig = { rotation: '0deg' | '180deg'; fill: ThemedColor; shouldShowArrow: boolean };

/**
 * A Neutral trend also gets 180deg and the error colour, so callers must check `shouldShowArrow`
 * before drawing.
 */
export function buildArrowConfig(trend: AnalyticsTrend, value: number): ArrowConfig {
  const isRising = trend === AnalyticsTrend.Positive;
  return {
    rotation: isRising ? '0deg' : '180deg',
    fill: isRising ? ThemedColors.success : ThemedColors.error,
    shouldShowArrow: trend !== AnalyticsTrend.Neutral && value !== 0,
  };
}
