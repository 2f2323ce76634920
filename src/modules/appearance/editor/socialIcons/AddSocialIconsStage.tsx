/*
 * Lets the user search the platforms and pick one for a new icon. The search hook owns the term,
 * the results and the loading state; the frame shows loading or failure, and the list shows what
 * matches.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { BottomSheetScrollView, SearchInput, SectionFrame } from '@/modules/common';
import { keyboardDismissMode } from '@/platform/keyboard';
import { Spacing } from '@/theme/Sizes';
import { SubStage } from '../stage/SubStage';
import { SocialIconsList } from './SocialIconsList';
import { useSearchSocialIcons } from './useSearchSocialIcons';

/** Offers every platform for a new icon. */
export function AddSocialIconsStage() {
  const { t } = useTranslation();
  // The term and the results come from the same hook, so typing changes the list without any state
  // here.
  const { searchTerm, setSearchTerm, searchResults, isLoading, hasFailed, onRetry } = useSearchSocialIcons();
  // The sub-stage's own scrolling is turned off because the results scroll by themselves, which
  // keeps the search field in place above them.
  return (
    <SubStage title={t('Profile:addSocialIconStage.addSocialIconTitle')} isScrollable={false}>
      <SectionFrame
        isTransparent
        isLoading={isLoading}
        hasFailed={hasFailed}
        errorTitle={t('Profile:profileStage.socialIcons.errorLoading')}
        onRetry={onRetry}
      >
        <View style={styles.search}>
          <SearchInput
            placeholder={t('Profile:addSocialIconStage.search')}
            value={searchTerm}
            onChange={setSearchTerm}
          />
        </View>
        <BottomSheetScrollView keyboardDismissMode={keyboardDismissMode}>
          <SocialIconsList platforms={searchResults} />
        </BottomSheetScrollView>
      </SectionFrame>
    </SubStage>
  );
}

const styles = StyleSheet.create({ search: { padding: Spacing.MD, paddingBottom: Spacing.SM } });
