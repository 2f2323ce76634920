/*
 * Draws the places of visitors as a list, with pills to switch between cities, which come first,
 * and countries. The chosen group picks one of the response's two lists, locationRows turns that
 * into rows, and ListView draws them. PanelFrame gets the request along with whether there is
 * anything to show. The pills on the left hold a single view and no handler, so they merely name
 * it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GetAccountLocationsAnalyticsQuery } from '@/api/generated/types';
import { useTranslation } from '@/i18n/useTranslation';
import { Spacing } from '@/theme/Sizes';
import { InlineButtons } from '../../chartKit/InlineButtons';
import { Card } from '../Card';
import { PanelFrame } from '../PanelFrame';
import type { PanelProps } from '../PanelProps';
import { ListView } from '../shares/ListView';
import { locationRows, type LocationDataGroupType } from './locationRows';

/** The countries and cities from which visitors come. */
export function TopLocationsChart({ analytics, request }: PanelProps<GetAccountLocationsAnalyticsQuery>) {
  const { t } = useTranslation();
  const [group, setGroup] = useState<LocationDataGroupType>('city');
  const { countries, cities } = analytics?.locations ?? {};
  // The keys match those of the pills. A missing or null list becomes an empty one, because
  // locationRows slices what it gets.
  const locations = { country: countries, city: cities }[group] ?? [];
  return (
    // Without countries, the cities are hidden too.
    <PanelFrame request={request} isEmpty={!countries?.length}>
      <Card>
        <View style={styles.pills}>
          <InlineButtons views={[{ key: 'list', label: t('Analytics:ViewType.list') }]} activeView="list" />
          <InlineButtons
            views={[
              { key: 'country', label: t('Analytics:locations.country') },
              { key: 'city', label: t('Analytics:locations.city') },
            ]}
            activeView={group}
            onChange={setGroup}
          />
        </View>
        <ListView rows={locationRows(locations, group, t)} />
      </Card>
    </PanelFrame>
  );
}

const styles = StyleSheet.create({
  pills: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: Spacing.SM,
    marginBottom: Spacing.MD,
  },
});
