/*
 * Shows sign-ups as bars for one channel, with pills for the channel and for days, weeks or
 * months. The channel, the view and the response go through signupGroups to DatedChart, while
 * signupViews decides from the range which views have a pill. The highest bar tells whether the
 * channel is empty, which also hides the pills of the views.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GetAccountSignupsAnalyticsQuery } from '@/api/generated/types';
import { useTranslation } from '@/i18n/useTranslation';
import { Spacing } from '@/theme/Sizes';
import { BarChartView, barChartViewLabels } from '../../chartKit/chartViews';
import { DatedChart } from '../../chartKit/DatedChart';
import { InlineButtons } from '../../chartKit/InlineButtons';
import { getMaxFromChartGroup } from '../../chartKit/series';
import { Card } from '../Card';
import { PanelFrame } from '../PanelFrame';
import type { PanelProps } from '../PanelProps';
import { MailingListDataType, signupGroups, signupViews } from './signups';

/** Sign-ups through the page's mailing lists, by email or SMS. */
export function MailingListIntegrationsChart({
  analytics,
  range,
  request,
}: PanelProps<GetAccountSignupsAnalyticsQuery>) {
  const { t } = useTranslation();
  const [channel, setChannel] = useState<MailingListDataType>(MailingListDataType.EMAIL);
  // The choice is kept together with the range it was made for and counts while that same array is
  // passed. The comparison is by identity, so a parent must not build a new array on every render,
  // or the choice would be lost.
  const [chosen, setChosen] = useState<{ range: typeof range; view: BarChartView }>();
  // Another range starts with its days again.
  const view = chosen?.range === range ? chosen.view : BarChartView.DAILY;

  const signups = analytics?.signups;
  const groups = useMemo(() => signupGroups(signups, channel, view, t), [signups, channel, view, t]);
  // Points that are all zero count as empty too. The channel pills stay in that case, as they are
  // the way back to a channel with data.
  const isEmpty = getMaxFromChartGroup(groups) === 0;

  const views = signupViews(range).map((key) => ({ key, label: t(barChartViewLabels[key]) }));
  const channels = Object.values(MailingListDataType).map((key) => ({
    key,
    label: t(`Analytics:maillingList.${key}`),
  }));
  return (
    <PanelFrame request={request}>
      <Card>
        <DatedChart
          groups={groups}
          label={t('Analytics:listConfig.mailing-list-integrations.title')}
          inlineButtons={
            <View style={styles.buttons}>
              <InlineButtons views={channels} activeView={channel} onChange={setChannel} />
              {!isEmpty && (
                <InlineButtons views={views} activeView={view} onChange={(key) => setChosen({ range, view: key })} />
              )}
            </View>
          }
          isEmpty={isEmpty}
          emptyType={channel}
        />
      </Card>
    </PanelFrame>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: Spacing.SMD },
});
