/*
 * Shows a link's click figures in a table with a lifetime and a range column, followed by a row
 * that opens the admin page in the browser. The link comes from the editor context, and
 * `usePerLinkClassicAnalytics` turns it into formatted figures plus a load state. `AnalyticsFrame`
 * decides from that state whether the table shows at all.
 */
import { Text } from 'react-native';
import { Environment } from '@/core/settings/Environment';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, PressableHighlight } from '@/modules/common';
import { Linking } from '@/services/Linking';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { PanelSection } from '../parts/PanelSection';
import { AnalyticsDataTable } from './AnalyticsDataTable';
import { AnalyticsFrame } from './AnalyticsFrame';
import { usePerLinkClassicAnalytics } from './usePerLinkAnalytics';

/**
 * Prefix of the panel's translation keys, joined with the rest of the key at each use.
 */
const texts = 'ConfigPanel:CLASSIC_ANALYTICS';

/**
 * Sets the order of the rows. `as const` keeps each `metric` a literal type, so it can index
 * `tableData`; a new entry needs a figure of the same name there. The titles are translation keys,
 * resolved during rendering.
 */
const rows = [
  { metric: 'clicks', title: `${texts}.dataTable.rowTitleClicks`, color: Colors.LightPurple },
  { metric: 'ctr', title: `${texts}.dataTable.rowTitleCTR`, color: Colors.PrimaryBlue },
  { metric: 'ttc', title: `${texts}.dataTable.rowTitleTTC`, color: Colors.LightOrange },
] as const;

/** A link's clicks, click-through rate and time to click. */
export function ClassicAnalyticsPanel() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { link } = useLinkEditorContext();
  // What remains after `tableData` is the load state and `isEmpty`, which go to the frame
  // unchanged.
  const { tableData, ...state } = usePerLinkClassicAnalytics(link);

  // The rows below are built on every render, also while the frame shows its spinner or error, so
  // `tableData` must be complete even without a response.
  return (
    <AnalyticsFrame {...state} emptyType="per-link-classic" loadingTestID="ClassicAnalyticsPanel-Loading">
      <PanelSection title={t(`${texts}.title`)}>
        <AnalyticsDataTable>
          <AnalyticsDataTable.Header
            columns={[t(`${texts}.dataTable.headerLifetime`), t(`${texts}.dataTable.headerRange`)]}
          />
          {rows.map(({ metric, title, color }) => {
            // Already formatted for display: a click-through rate arrives as '12.34%', not as
            // 0.1234. The order in `data` has to follow the header, lifetime first.
            const { lifetime, range } = tableData[metric];
            return <AnalyticsDataTable.Row key={metric} title={t(title)} color={color} data={[lifetime, range]} />;
          })}
        </AnalyticsDataTable>
      </PanelSection>
      <PressableHighlight
        testID="ClassicAnalyticsPanel-AccessMore"
        role="link"
        onPress={() => Linking.openURL(`${Environment.PROFILE_ENDPOINT}/admin`)}
        style={styles.more}
      >
        <Text style={styles.moreText}>{t(`${texts}.redirectLink`)}</Text>
        <Icon name="externalLink" size={20} color={ThemedColors.iconDefault} />
      </PressableHighlight>
    </AnalyticsFrame>
  );
}

const themedStyles = ThemedStyleSheet.create({
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.MD,
    paddingVertical: Spacing.MD,
    borderBottomWidth: 1,
    borderBottomColor: ThemedColors.border,
  },
  moreText: { ...ThemedFonts.P2, flex: 1 },
});
