/*
 * Adds a feed's further controls below its embed option: the number of items, whether thumbnails
 * are included, and a warning with a link. They appear only while the feed is embedded. Both lists
 * read their selection from `form.values`, where the tab's defaults are already filled in, and
 * report a choice through `form.commit`.
 */
import { LinkEmbedOptions } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, Anchor, OptionList } from '@/modules/common';
import { Linking } from '@/services/Linking';
import { PanelSection } from '../parts/PanelSection';
import type { EmbedFormState } from './useEmbedForm';

/**
 * Only these counts can be chosen. A stored count outside them, such as 5, passes through the
 * tab's record unchanged, and then no option here matches it.
 */
const itemCounts = [3, 6, 9].map((value) => ({ value, label: `${value}` }));

export function RssFeedOptions({ form }: { form: EmbedFormState }) {
  const { t } = useTranslation();
  // Hiding the controls doesn't clear their values. A feed set to link off still sends `itemCount`
  // and `includeThumbnails`, so they are there when it is embedded again.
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
          options={[
            { value: true, label: t('ConfigPanel:RSS_FEED.config.yes') },
            { value: false, label: t('ConfigPanel:RSS_FEED.config.no') },
          ]}
          selected={form.values.includeThumbnails}
          onSelect={(areIncluded) => form.commit('includeThumbnails', areIncluded)}
        />
      </PanelSection>
      <Alert
        type="warning"
        title={t('ConfigPanel:RSS_FEED.importantInfo.title')}
        message={t('ConfigPanel:RSS_FEED.importantInfo.description')}
      >
        <Anchor standalone onPress={() => Linking.openURL(t('ConfigPanel:RSS_FEED.importantInfo.linkUrl'))}>
          {t('ConfigPanel:RSS_FEED.importantInfo.linkText')}
        </Anchor>
      </Alert>
    </>
  );
}
