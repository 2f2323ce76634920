/*
 * Brings the three ways to add a link onto one screen: the URL field, the catalogue's tiles and
 * the search. They share one `addNewLink` from `useAddLinkAndClose`, which also supplies the
 * refused URL that the field marks. The link types feed both the catalogue and the search, and
 * pulling down fetches them again. An experiment decides where the search button goes: this
 * component puts it in the navigation header, `LinkGroupSection` beside the first category's
 * title.
 */
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useUserExperiment } from '@/core/flags/useConfig';
import { SearchLinkEntryPointVariants } from '@/core/flags/variants';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator, RefreshControl, ScreenFrame, usePullToRefresh, type ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { BrowseMarketPlaceButton } from './catalogue/BrowseMarketPlaceButton';
import { LinkGroupSection } from './catalogue/LinkGroupSection';
import { useLinkTypes } from './catalogue/useLinkTypes';
import { LinkAppSearchIcon } from './search/LinkAppSearchIcon';
import { UrlEntry } from './UrlEntry';
import { useAddLinkAndClose } from './useAddLinkAndClose';

/** Adds a link from a URL, from the catalogue or from its search. */
export default function AddNewLinkView({ navigation, route }: ScreenProps<typeof RootRoutes.AddNewLink>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The route may come without params; `parentId` is then undefined.
  const { addNewLink, unsafeUrl } = useAddLinkAndClose(route.params?.parentId);
  const { categorisedLinksTypes, loading, refetch } = useLinkTypes();
  const pull = usePullToRefresh(refetch);
  const { variant } = useUserExperiment('search_link_apps_entry_point');

  // A layout effect runs before the screen is painted, so the button doesn't pop in afterwards.
  // The dependencies matter: the header keeps the function it was given, and without them the
  // search would go on with old link types.
  useLayoutEffect(() => {
    const renderSearch = () => (
      <LinkAppSearchIcon
        addNewLink={addNewLink}
        categorizedLinkTypes={categorisedLinksTypes}
        borderStyle={styles.headerSearch}
      />
    );
    // For other variants `headerRight` is set to undefined, which also removes a button set
    // earlier.
    const isInHeader = variant === SearchLinkEntryPointVariants.SCREEN_HEADER;
    navigation.setOptions({ headerRight: isInHeader ? renderSearch : undefined });
  }, [navigation, variant, addNewLink, categorisedLinksTypes, styles]);

  // `UrlEntry` stays outside the loading condition. It holds the typed text in its own state,
  // which would be lost if it were unmounted when the spinner gives way to the catalogue.
  return (
    <ScreenFrame
      style={styles.screen}
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl {...pull} />}
    >
      <UrlEntry addNewLink={addNewLink} unsafeUrl={unsafeUrl} />
      {loading ? (
        <View style={styles.loading}>
          <ActivityIndicator aria-label={t('Global:loading')} />
        </View>
      ) : (
        <Animated.View entering={FadeIn} style={styles.catalogue}>
          <LinkGroupSection addNewLink={addNewLink} categorisedLinksTypes={categorisedLinksTypes} />
          <BrowseMarketPlaceButton />
        </Animated.View>
      )}
    </ScreenFrame>
  );
}

/**
 * `flexGrow` on both the content and the loading box lets the spinner sit in the middle of the
 * space below the URL field.
 */
const themedStyles = ThemedStyleSheet.create({
  screen: { backgroundColor: ThemedColors.container },
  content: { flexGrow: 1 },
  loading: { flexGrow: 1, justifyContent: 'center' },
  catalogue: { paddingBottom: Spacing.L },
  headerSearch: { width: 24, height: 24, borderWidth: 0 },
});
