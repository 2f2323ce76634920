/*
 * Loads the catalogue's layout and lists its sections, asking for further pages through the list.
 * One hook supplies the sections, the state of the load and the handlers for retry and refresh. An
 * empty catalogue offers a retry of its own, which puts the loading view in place of the whole
 * list while it waits.
 */
import { memo, useCallback } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { FullScreenError, Icon, ListFrame, LoadingView, useWaiting } from '@/modules/common';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import type { AddMode } from '../shared/AddMode';
import type { CatalogueSection } from '../shared/catalogueSections';
import { shopIcons } from '../shared/shopIcons';
import { CatalogueSectionView } from './CatalogueSectionView';
import { useCommerceCatalogLayout } from './useCommerceCatalogLayout';

/** The main layout of the catalogue, page by page. */
export const CatalogueSections = memo(function CatalogueSections({ addMode }: { addMode: AddMode | undefined }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { sections = noSections, load, onNextPage } = useCommerceCatalogLayout();
  // A failed refresh goes to the default error handler here; without the catch, the rejection
  // would pass on to useWaiting.
  const retry = useWaiting(() => load.refresh().catch(defaultErrorHandler));
  // Stays the same function until addMode changes, so other renders don't hand the list a new one.
  const renderItem = useCallback(
    ({ item }: { item: CatalogueSection }) => <CatalogueSectionView key={item.id} section={item} addMode={addMode} />,
    [addMode],
  );
  // Stands below the hooks, since returning before one of them would change their order between
  // renders.
  if (load.isLoading || retry.isWaiting) return <LoadingView backgroundStyle={{ backgroundColor: 'transparent' }} />;
  return (
    <ListFrame
      data={sections}
      keyExtractor={(_, index) => `${index}`}
      // Each section keeps its cell, and with it how far it has been scrolled sideways.
      getItemType={(_, index) => index}
      renderItem={renderItem}
      hasFailed={load.hasFailed}
      errorText={t('Shop:error.subTitle')}
      onRetry={load.onRetry}
      onRefresh={load.refresh}
      onNextPage={onNextPage}
      ListEmptyComponent={
        <FullScreenError
          picture={<Icon name={shopIcons.explore} size={48} color={ThemedColors.iconLinkEditorDefault} />}
          title={t('Shop:catalog.emptyCatalog')}
          buttonText={t('Global:tryAgain')}
          onButtonPress={retry.run}
          containerStyle={{ paddingHorizontal: Spacing.L }}
        />
      }
      contentContainerStyle={{ paddingBottom: bottom + Spacing.MD }}
    />
  );
});

/**
 * One shared array, where a literal `[]` as the default would be a new one at each render without
 * data.
 */
const noSections: readonly CatalogueSection[] = [];
