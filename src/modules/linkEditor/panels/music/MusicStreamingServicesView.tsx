/*
 * A full screen on which the services of one link are dragged into order. It gets just the link's
 * id from the route and loads the list through the same hook as the music panel. A drop turns into
 * a complete new list, which goes back to that hook to be saved. What is shown depends on the
 * hook's status: a notice for a missing link, a spinner, or the list with its own error and empty
 * states.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator, applyMove, DragList, type Move, type ScreenProps } from '@/modules/common';
import { LinkNotFound } from '@/modules/links/shared/loading/LinkNotFound';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { MusicStreamingServicesColors } from '../../editorStyles';
import { draggableCard } from '../parts/rowStyles';
import { IncompleteMusicLink } from './IncompleteMusicLink';
import type { StreamingService } from './musicOptions';
import { StreamingServiceRow } from './StreamingServiceRow';
import { useMusicStreamingServices } from './useMusicStreamingServices';

/** Orders a music link's streaming services. Each drop saves. */
export default function MusicStreamingServicesView({ route }: ScreenProps<typeof RootRoutes.MusicStreamingServices>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const { linkId } = route.params;
  const { listData, isMatchDataReady, updateListData, status, refetch } = useMusicStreamingServices(linkId);

  // The move is applied here and the whole list is passed on, not just the moved service. Moving
  // the first of A, B, C down by one passes B, A, C.
  const move = (change: Move<StreamingService>) => updateListData(applyMove(listData, change));

  function renderContent() {
    if (status === 'notFound') return <LinkNotFound />;
    // A failed load must get past the spinner even though its matches aren't ready, because the
    // error text and the retry are part of the list below.
    if (status !== 'failed' && !isMatchDataReady) {
      return <ActivityIndicator size="small" aria-label={t('Global:loading')} style={styles.spinner} />;
    }
    // The bottom inset is added to the padding so that the last row can scroll clear of the
    // system's home indicator.
    return (
      <DragList
        items={listData}
        keyOf={keyOf}
        renderItem={renderItem}
        onMove={move}
        hasFailed={status === 'failed'}
        errorText={t('LinksList:error.subTitle')}
        onRetry={() => void refetch()}
        sideSpacing={Spacing.MD}
        contentContainerStyle={{ paddingTop: Spacing.MD, paddingBottom: bottom + Spacing.SM }}
        ListEmptyComponent={
          <View style={styles.empty}>
            <IncompleteMusicLink linkId={linkId} />
          </View>
        }
      />
    );
  }

  return (
    <View testID="music-services-screen" style={styles.screen}>
      {renderContent()}
    </View>
  );
}

/**
 * The key is the platform alone, so a platform may appear only once in the list. Both functions
 * live outside the component and keep their identity between renders.
 */
const keyOf = ({ type }: StreamingService) => `item-${type}`;
const renderItem = ({ item }: { item: StreamingService }) => (
  <StreamingServiceRow service={item} hasGrip style={draggableCard} />
);

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: MusicStreamingServicesColors.BackgroundColor },
  spinner: { flex: 1 },
  empty: { paddingHorizontal: Spacing.MD },
});
