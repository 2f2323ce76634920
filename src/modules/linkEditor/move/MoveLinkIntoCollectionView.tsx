/*
 * Lists the collections a link can move into, and starts the move either from a row or from the
 * preview sheet. `useCollections` supplies the rows and the load state, and `useMoveLink` supplies
 * the one function that both routes call. Before there are rows, the load state takes over the
 * list; after that it moves to the footer. The tapped collection is kept in `preview`, which
 * mounts the sheet and then presents it.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator, ListFrame, SectionFrame, type BottomSheetHandle, type ScreenProps } from '@/modules/common';
import type { Link } from '@/modules/links/shared/Link';
import { useCollections } from '@/modules/links/shared/loading/useCollections';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { CollectionRow } from './CollectionRow';
import { LinksPreviewBottomSheet } from './LinksPreviewBottomSheet';
import { useMoveLink } from './useMoveLink';

/** Lists the collections that a link can move into. */
export default function MoveLinkIntoCollectionView({ route }: ScreenProps<typeof RootRoutes.MoveLinkIntoCollection>) {
  const { link } = route.params;
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const { collections, isLoading, hasFailed, retry } = useCollections();
  // Leaves out the collection that already holds the link. A link without a parent matches no id,
  // so it is offered every loaded collection.
  const offered = useMemo(() => collections.filter(({ id }) => id !== link.parent), [collections, link.parent]);
  const moveInto = useMoveLink(link);

  // Points to the sheet only while `preview` is set, hence the optional calls on it.
  const sheet = useRef<BottomSheetHandle>(null);
  // A new object for every tap, so that the same collection opens again.
  const [preview, setPreview] = useState<{ collection: Link }>();
  // Runs after the commit, when the sheet that `preview` mounted has filled the ref. On the first
  // render there is no sheet and the call is skipped.
  useEffect(() => sheet.current?.present(), [preview]);

  const failure = { hasFailed, errorText: t('LinksList:error.subTitle'), onRetry: retry };
  // Once there are rows they stay usable, and the state of the remaining pages shows below them.
  const loadState = offered.length === 0 && { isLoading, ...failure };
  const footer = (
    <View style={styles.footer}>
      <SectionFrame {...failure}>{isLoading && <ActivityIndicator aria-label={t('Global:loading')} />}</SectionFrame>
    </View>
  );

  return (
    <View style={styles.screen}>
      <ListFrame
        {...loadState}
        data={offered}
        keyExtractor={({ id }) => `${id}`}
        renderItem={({ item: collection }) => (
          <CollectionRow
            collection={collection}
            onSelect={() => moveInto(collection)}
            onPreview={() => setPreview({ collection })}
          />
        )}
        footer={footer}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
      {preview && (
        <LinksPreviewBottomSheet
          ref={sheet}
          collection={preview.collection}
          onMovePress={() => {
            // `moveInto` navigates back at once without waiting for the service, so the sheet is
            // dismissed in the same press.
            moveInto(preview.collection);
            sheet.current?.dismiss();
          }}
        />
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  footer: { paddingVertical: Spacing.L },
});
