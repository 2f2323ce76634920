/*
 * Draws a chart as SVG from a finished plot, which turns dates and counts into coordinates that
 * become path strings here. The grid is drawn first and the groups follow in their given order, so
 * a later group lies on top of an earlier one. The type of a group decides whether its series
 * become bars, full-height markers or lines. Both components and paths depend on the plot and
 * groups alone, apart from the theme's colours, which is why the drawing can be memoised.
 */
import { curveLinear, curveMonotoneX, line } from 'd3-shape';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { ThemedColors } from '@/theme/ColorTokens';
import { chartHeight, type Plot } from './plot';
import type { ChartGroup, ChartGroups, ChartSeries, DatedCount } from './series';
import { useChartColor } from './useChartColor';

type Props = { plot: Plot; groups: ChartGroups };

/** Renders grid, bars, markers and lines. One path per series keeps a year of days cheap. */
export const ChartDrawing = memo(function ChartDrawing({ plot, groups }: Props) {
  const resolve = useChartColor();
  const gridColor = resolve(ThemedColors.midGrey);
  const { left, right, bottom, countAxis } = plot;
  // The first tick gets no dashed line, since the solid line at the bottom is drawn separately.
  const lineAt = (y: number) => `M${left} ${y}H${right}`;
  return (
    <Svg height={chartHeight} aria-hidden style={styles.drawing}>
      <Path
        d={countAxis.ticks
          .slice(1)
          .map(({ y }) => lineAt(y))
          .join('')}
        stroke={gridColor}
        strokeDasharray="5,5"
      />
      <Path d={lineAt(bottom)} stroke={gridColor} />
      {groups.map((group, index) => (
        <Group key={index} group={group} plot={plot} />
      ))}
    </Svg>
  );
});

type GroupProps = { group: ChartGroup; plot: Plot };

function Group({ group, plot }: GroupProps) {
  const resolve = useChartColor();
  // The position of a series within its group also decides where its bars stand, so reordering the
  // series moves them.
  return group.series.map(({ color, points }, index) => {
    const series = { color: resolve(color), points, plot, group };
    switch (group.type) {
      case 'bar':
        return <Path key={index} d={barsPath(points, index, group, plot)} fill={series.color} />;
      case 'fill-bar':
        return <Markers key={index} {...series} />;
      case 'percentage-line':
      case 'line':
        return <Line key={index} {...series} />;
    }
  });
}

/** Bars with rounded tops, beside those of the group's other series. */
function barsPath(points: ChartSeries['points'], index: number, group: ChartGroup, plot: Plot): string {
  const { barWidth: width, bottom } = plot;
  // Centres the group on its date. Two series with bars 10 wide get the offsets -10 and 0 and so
  // cover 10 on either side, while a single series gets -5.
  const offset = (index - group.series.length / 2) * width;
  return points
    .map(({ date, count }) => {
      const height = bottom - plot.yOf(count, group);
      // A count of 0 has no height and leaves no trace in the path.
      if (height <= 0) return '';
      // The radius shrinks for narrow or low bars, so that the straight parts never get a negative
      // length. A bar 3 wide has a radius of at most 1.5, which leaves a top edge of 0.
      const radius = Math.min(2, width / 2, height);
      const corner = (down: number) => `a${radius} ${radius} 0 0 1 ${radius} ${down}`;
      // Runs clockwise from the bottom left. A bar 10 wide and 20 high with radius 2 goes up 18,
      // round the corner, 6 to the right, round the other corner and back down to the bottom.
      return `M${plot.xOf(date) + offset} ${bottom}v${radius - height}${corner(-radius)}h${width - 2 * radius}${corner(radius)}V${bottom}Z`;
    })
    .join('');
}

type SeriesProps = GroupProps & { color: string; points: ChartSeries['points'] };

const dotRadius = 4;
/** With more points, their dots would cover the line. */
const maxDots = 40;

/**
 * The count is not drawn: each point gets a line over the full height with a dot on top, whatever
 * its value.
 */
function Markers({ color, points, plot }: SeriesProps) {
  return (
    <G>
      <Path
        d={points.map(({ date }) => `M${plot.xOf(date)} ${plot.bottom}V${plot.top}`).join('')}
        stroke={color}
        strokeWidth={2}
      />
      {points.map(({ date }) => (
        <Circle key={date} cx={plot.xOf(date)} cy={plot.top} r={dotRadius} fill={color} />
      ))}
    </G>
  );
}

function Line({ color, points, plot, group }: SeriesProps) {
  const outline = useChartColor()(ThemedColors.container);
  const y = ({ count }: DatedCount) => plot.yOf(count, group);
  // The monotone curve does not overshoot its points, so a smoothed rate cannot dip below 0
  // between two dates. For an empty series d3 returns null, which becomes an empty path below.
  const path = line<DatedCount>(({ date }) => plot.xOf(date), y).curve(
    group.type === 'line' ? curveLinear : curveMonotoneX,
  );
  return (
    <G>
      <Path d={path([...points]) ?? ''} fill="none" stroke={color} strokeWidth={2} strokeLinejoin="round" />
      {points.length <= maxDots &&
        points.map((point) => (
          <Circle
            key={point.date}
            cx={plot.xOf(point.date)}
            cy={y(point)}
            r={dotRadius}
            fill={color}
            stroke={outline}
          />
        ))}
    </G>
  );
}

const styles = StyleSheet.create({ drawing: { position: 'absolute', width: '100%' } });
