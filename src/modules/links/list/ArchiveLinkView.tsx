import { Text, View } from 'react-native';
import { LinkStatus } from '../../../api/generated/enumerations';
import { useTranslation } from '../../../i18n/useTranslation';
import { ThemedColors } from '../../../theme/ColorTokens';
import { ThemedFonts } from '../../../theme/Fonts';
import { Spacing } from '../../../theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../theme/ThemedStyleSheet';
import { BackButton } from '../../common/components/BackButton';
import { ListFrame } from '../../common/components/frames/ListFrame';
import { closeOpenRow } from '../../common/components/SwipeRow/openRow';
import { keyOfLink } from '../shared/dropRequest';
import { SwipeButtons } from '../shared/rows/SwipeButtons';
import { useLinks } from '../shared/useLinks';
import { EmptyArchiveListComponent } from './EmptyArchiveListComponent';
import { useReload } from './useReload';

/** Links that are off the page and can come back. */
export function ArchiveLinkView({ onBackPress }: { onBackPress: () => void }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { links, isLoadingLinks, isLastPage, errorLoadingLinks, refetch, handleFetchMore } = useLinks({
    status: LinkStatus.Archived,
  });
  const isReloading = useReload(refetch, true);

  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <BackButton
          onPress={() => {
            closeOpenRow();
            onBackPress();
          }}
        />
        <Text accessibilityRole="header" style={styles.title}>
          {t('LinkEditor:archive')}
        </Text>
      </View>
      <ListFrame
        data={links}
        keyExtractor={keyOfLink}
        renderItem={({ item }) => <SwipeButtons item={item} style={styles.row} />}
        isLoading={isReloading || (isLoadingLinks && links.length === 0)}
        loaderType="loadingCorva"
        hasFailed={errorLoadingLinks !== undefined}
        errorText={t('LinksList:error.subTitle')}
        onRetry={() => void refetch().catch(() => undefined)}
        onNextPage={isLastPage ? undefined : handleFetchMore}
        ListEmptyComponent={<EmptyArchiveListComponent />}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.background },
  header: { flexDirection: 'row', alignItems: 'center', padding: Spacing.MD, paddingTop: Spacing.SM },
  // As wide as the back button more, so that it stands in the middle of the screen.
  title: { ...ThemedFonts.H1, flex: 1, marginRight: 24, textAlign: 'center' },
  row: { paddingHorizontal: Spacing.MD, paddingBottom: Spacing.SM },
});
