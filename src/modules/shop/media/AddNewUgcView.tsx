/*
 * Lets the creator pick media for a post, platform by platform, and hands the choice on.
 * `usePostMedia` holds the selection, which the tabs share, so it outlasts a change of platform.
 * The way out depends on the route: with a `postId` or an `editorKey` the footer saves and closes,
 * and with neither it opens a new post with the selection. The tutorial, while visible, takes the
 * place of all this.
 */
import { useCallback, useLayoutEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { HeaderDone, SectionFrame, useCloseScreen, type ScreenProps } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Tutorial } from '../editor/Tutorial';
import { useTutorial } from '../editor/useTutorial';
import { useSocialIntegrations } from '../shared/useSocialIntegrations';
import { forgetNewGroup } from '../stores/NewGroupStore';
import { TopTabNavigation } from '../TopTabNavigation';
import { AddedContentConfirmationFooter } from './AddedContentConfirmationFooter';
import { ConnectButtons } from './ConnectButtons';
import { PlatformMedia } from './PlatformMedia';
import { platforms, type MediaPlatform } from './platforms';
import { usePostMedia } from './usePostMedia';

/**
 * The photos and videos of a post, chosen from the creator's social accounts. Without a `postId` it is a new one, whose
 * editor may not be open yet.
 */
export default function AddNewUgcView({ navigation, route: { params } }: ScreenProps<typeof RootRoutes.AddNewUgc>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const tutorial = useTutorial('post');
  const { socialIntegrations, isLoading, hasFailed, retry } = useSocialIntegrations();
  // The route may come without params; both keys are undefined then.
  const { postId, editorKey } = params ?? {};
  const { selection, onToggle, save } = usePostMedia(postId, editorKey);
  // `ConnectButtons` sets this too, so that the tab of the platform being connected is the
  // selected one once its account arrives.
  const [platform, setPlatform] = useState<MediaPlatform>(platforms[0]);
  const closeScreen = useCloseScreen();

  // Saves first, while the screen and its selection are still there.
  const saveAndClose = useCallback(() => {
    save();
    closeScreen();
  }, [save, closeScreen]);
  // Set again whenever `saveAndClose` changes, or the button would go on calling an outdated
  // `save`. A layout effect does this before the screen is painted.
  useLayoutEffect(() => {
    navigation.setOptions({ headerLeft: () => <HeaderDone inputOnPress={saveAndClose} /> });
  }, [navigation, saveAndClose]);

  // What was kept for an earlier new group is dropped first, so that the post starts with just
  // this selection. `replace` takes this screen off the stack, so going back from the post doesn't
  // return to it.
  function openNewPost() {
    forgetNewGroup();
    navigation.replace(RootRoutes.ShopPost, { contents: { products: [], media: selection } });
  }

  // Has to stay below the hooks, which React needs to run in the same order on every render.
  if (tutorial.isVisible) return <Tutorial kind="post" onDismiss={tutorial.dismiss} />;
  // One account on any platform is enough for the tabs. `PlatformMedia` then deals with a selected
  // platform that has none.
  const hasAccounts = socialIntegrations.length > 0;
  return (
    <View style={styles.screen}>
      <SectionFrame isLoading={isLoading} hasFailed={hasFailed} onRetry={retry} isTransparent>
        <View style={styles.heading}>
          <Text role="heading" style={styles.title}>
            {t('Shop:addNewContent.mediaTitle')}
          </Text>
          <Text style={styles.subtitle}>{t('Shop:addNewContent.mediaSubtitle')}</Text>
        </View>
        {hasAccounts && (
          <TopTabNavigation
            tabs={platforms}
            selectedTab={platform}
            onPress={setPlatform}
            containerStyle={styles.tabs}
          />
        )}
        <View style={styles.media}>
          {hasAccounts ? (
            <PlatformMedia {...{ platform, socialIntegrations, selection, onToggle }} />
          ) : (
            <ConnectButtons onChoose={setPlatform} />
          )}
        </View>
      </SectionFrame>
      <AddedContentConfirmationFooter
        selectedContent={selection}
        close={postId || editorKey ? saveAndClose : openNewPost}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  heading: { gap: Spacing.XS, padding: Spacing.MD },
  title: ThemedFonts.H1,
  subtitle: { ...ThemedFonts.P1, color: ThemedColors.textSecondary },
  tabs: { paddingHorizontal: Spacing.MD },
  media: { flex: 1 },
});
