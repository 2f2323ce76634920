import { StyleSheet } from 'react-native';
import { LinkEmbedOptions } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, Anchor } from '@/modules/common';
import { Linking } from '@/services/Linking';
import { Spacing } from '@/theme/Sizes';
import { OptionList } from '../parts/OptionList';
import { PanelSection } from '../parts/PanelSection';
import type { EmbedFormState } from './useEmbedForm';

const itemCounts = [3, 6, 9].map((value) => ({ value, label: `${value}` }));

const thumbnailOptions = [
  { value: true, label: 'Yes' },
  { value: false, label: 'No' },
];

export function RssFeedOptions({ form }: { form: EmbedFormState }) {
  const { t } = useTranslation();
  if (form.values.embedOption !== LinkEmbedOptions.EmbedEverything) return null;
  const countTitle = t('ConfigPanel:RSS_FEED.config.showNumItemsMessage');
  const thumbnailsTitle = t('ConfigPanel:RSS_FEED.config.includeThumbnailsMessage');
  return (
    <>
      <PanelSection title={countTitle}>
        <OptionList
          horizontal
          label={countTitle}
          options={itemCounts}
          selected={form.values.itemCount}
          onSelect={(count) => form.commit('itemCount', count)}
        />
      </PanelSection>
      <PanelSection title={thumbnailsTitle}>
        <OptionList
          horizontal
          label={thumbnailsTitle}
          options={thumbnailOptions}
          selected={form.values.includeThumbnails}
          onSelect={(areIncluded) => form.commit('includeThumbnails', areIncluded)}
        />
      </PanelSection>
      <Alert
        type="warning"
        title={t('ConfigPanel:RSS_FEED.importantInfo.title')}
        message={t('ConfigPanel:RSS_FEED.importantInfo.description')}
      >
        <Anchor onPress={() => Linking.openURL(t('ConfigPanel:RSS_FEED.importantInfo.linkUrl'))} style={styles.link}>
          {t('ConfigPanel:RSS_FEED.importantInfo.linkText')}
        </Anchor>
      </Alert>
    </>
  );
}

// The padding is the touch target; the margin takes back what would add to the box's own padding.
const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', lineHeight: 20, paddingVertical: Spacing.SMD, marginBottom: -Spacing.SMD },
});
