/*
 * Shows the active links as a draggable list, with alerts and buttons above it and an Instagram
 * card below the last page if there is such a feed. `useLinks` supplies the links, and
 * `useLinkListFrame` turns its state into loading, error and paging props. A finished drag goes to
 * `drop`, which works on the links of the current render. The row helpers at the bottom live
 * outside the component, so they keep their identity between renders.
 */
import { View } from 'react-native';
import { SocialFeedType } from '@/api/generated/enumerations';
import { useFlag } from '@/core/flags/useFlag';
import { useUserStore } from '@/core/user/UserStore';
import { i18nInstance } from '@/i18n/language';
import { closeOpenRow, DragList, EntranceContext, lazyScreen, useEntrance } from '@/modules/common';
import { AutoMonetizeDialog } from '@/modules/shop/shared/AutoMonetizeDialog';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { keyOfLink } from '../reordering/dropRequest';
import { useDropLink } from '../reordering/useDropLink';
import { retryRowQueries } from '../shared/analytics/useRowQuery';
import { LinkType } from '../shared/constants';
import type { ListedLink } from '../shared/ListedLink';
import { useLinks } from '../shared/loading/useLinks';
import { getRowType } from '../shared/rows/LinkListItem';
import { SwipeButtons } from '../shared/rows/SwipeButtons';
import { isCollection } from '../shared/rules/linkRules';
import { useLinkEditorDndExperiment } from '../shared/useLinkEditorDndExperiment';
import { ArchiveButton } from './ArchiveButton';
import { EmptyListComponent } from './EmptyListComponent';
import { LinksListHeader } from './LinksListHeader';
import { useBuilderViewed } from './useBuilderViewed';
import { useLinkListFrame } from './useLinkListFrame';
import { useSocialFeeds } from './useSocialFeeds';
import { VerifyEmailAlert } from './VerifyEmailAlert';

/**
 * Imported on demand, since the card renders only for a user with an Instagram feed, once the last
 * page is loaded.
 */
const SocialFeedCard = lazyScreen(() => import('../socialFeed/SocialFeedCard'), { isOptional: true });

type Props = {
  /** Set after the archive was shown, because it replaces the cached list. */
  shouldRefetch: boolean;
  onArchiveButtonPress: () => void;
};

/** Lists the active links in page order, with drag and drop. */
export function DefaultLinksListView({ shouldRefetch, onArchiveButtonPress }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const user = useUserStore((state) => state.user);
  const hasCollections = useFlag('feature_linkeditor_groups');
  // Rows are nested only with the collections flag on and the experiment off; with both on, they
  // are flat. The hook call stands first on purpose: after `hasCollections &&` it would be skipped
  // whenever the flag is off, and React needs the same hooks on each render.
  const isNested = !useLinkEditorDndExperiment() && hasCollections;
  const list = useLinks();
  const { links } = list;
  const frame = useLinkListFrame(list, shouldRefetch);
  const { socialFeeds, refetchFeeds } = useSocialFeeds();
  const entrance = useEntrance();
  const drop = useDropLink(links);
  // Nothing is tracked while `shouldRefetch` is true, because the cached links may still be the
  // archived ones. Coming back from the archive therefore sends no second event.
  useBuilderViewed(links, list.isLoadingLinks || shouldRefetch);

  const instagramFeed = socialFeeds?.find((feed) => feed.type === SocialFeedType.Instagram);
  // With 0 links but an Instagram feed the page doesn't count as empty: the header with its
  // buttons shows, and the prompt to add a first link doesn't.
  const isEmpty = links.length === 0 && !instagramFeed;

  // The order matters on failure: if the links can't be refetched, this rejects before the feeds
  // and notifications are requested. The notifications aren't awaited, so the refresh ends without
  // them.
  async function refresh() {
    retryRowQueries();
    await list.refetch();
    await refetchFeeds();
    void list.refetchGetNotificationsForLinksQuery();
  }

  return (
    <View style={styles.screen}>
      <AutoMonetizeDialog />
      <EntranceContext value={entrance.isRunning}>
        <DragList<ListedLink>
          {...frame}
          items={links}
          keyOf={keyOfLink}
          membersOf={isNested ? membersOf : undefined}
          titleOf={titleOf}
          onMove={(move) => void drop(move)}
          sideSpacing={Spacing.MD}
          spaceAbove={spaceAbove}
          shapeOf={getRowType}
          renderItem={isNested ? renderNestedRow : renderRow}
          // The list shows the error itself.
          onRefresh={() => refresh().catch(() => undefined)}
          onLoad={entrance.end}
          ListHeaderComponent={
            <>
              {!user?.isEmailVerified && <VerifyEmailAlert email={user?.email} />}
              {!isEmpty && <LinksListHeader hasCollections={hasCollections} onArchivePress={onArchiveButtonPress} />}
            </>
          }
          ListEmptyComponent={
            isEmpty ? (
              <View style={styles.empty}>
                <ArchiveButton onPress={onArchiveButtonPress} />
                <EmptyListComponent onAddNewLinkButtonPress={closeOpenRow} />
              </View>
            ) : null
          }
          footer={
            list.isLastPage && instagramFeed ? (
              <View style={styles.footer}>
                <SocialFeedCard socialFeed={instagramFeed} />
              </View>
            ) : null
          }
        />
      </EntranceContext>
    </View>
  );
}

const renderRow = ({ item }: { item: ListedLink }) => <SwipeButtons item={item} />;
const renderNestedRow = ({ item }: { item: ListedLink }) => <SwipeButtons item={item} isInBox={isCollection(item)} />;

/** A header starts a new section, so it gets extra space above it. */
const spaceAbove = ({ type }: ListedLink, index: number) => (type === LinkType.Header && index > 0 ? Spacing.L : 0);

/**
 * A collection without children gives an empty array and any other link gives `null`, so the list
 * can tell the two apart.
 */
const membersOf = (link: ListedLink) => (isCollection(link) ? (link.children ?? []) : null);
/**
 * Runs outside a component, where `useTranslation` can't be called. `||` rather than `??` makes an
 * empty title fall back too.
 */
const titleOf = ({ title }: ListedLink) => title || i18nInstance.t('LinkEditorList:untitledCollection');

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.background },
  empty: { flexGrow: 1, padding: Spacing.MD, paddingTop: 0 },
  footer: { paddingHorizontal: Spacing.MD, paddingBottom: Spacing.MD },
});
