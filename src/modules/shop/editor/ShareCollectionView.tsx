/*
 * Shows the new group as a preview with ways to share it, on a screen that stands in the place of
 * its editor. The route names the group by kind and id, and the group itself is read with
 * `useProductGroup`. Every way out handled here runs `close`, which returns to the tabs and then
 * opens the shop's sheet about the new group.
 */
import { StatusBar, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { BackButton, ScreenFrame, useBackAction, type ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { GroupPreviewCard } from '../cards/GroupPreviewCard';
import { useProductGroup } from '../groups/useProductGroup';
import { ShareItem } from '../shortLinks/useShareItemSheet';
import { ShopBottomSheetStore } from '../stores/ShopBottomSheetStore';
import { addedScreen } from './addedScreen';
import { useReturnToTabs } from './useReturnToTabs';

/** Offers a collection or post for sharing right after it has been created. */
export default function ShareCollectionView({ route }: ScreenProps<typeof RootRoutes.ShareCollection>) {
  // `published` is false for a draft. It hides the description below and is passed on to the
  // sheet, while the title and the share options show in both cases.
  const { kind, id, published } = route.params;
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Can be missing, so `close` checks it. The preview and the share options do not depend on it,
  // as they get only the kind and the id.
  const group = useProductGroup(kind, id);
  const returnToTabs = useReturnToTabs();

  // Returns first and opens the sheet second, so that the sheet belongs to the screen the user
  // lands on. Without a group there is nothing for `addedScreen` to describe, and the user just
  // returns.
  function close() {
    returnToTabs();
    if (group) ShopBottomSheetStore.getState().navigate(addedScreen(group, published));
  }

  // Going back does the same as the close button. Otherwise it would skip the sheet.
  useBackAction(close);

  // Only the top edge is inset here, since the header with its close button is the first thing on
  // the screen.
  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      {/* The background is light in both schemes. */}
      <StatusBar barStyle="dark-content" />
      <View style={styles.header}>
        <BackButton isCloseButton fillColor={ThemedColors.iconOnLightBackground} onPress={close} />
      </View>
      <ScreenFrame alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <Text role="heading" maxFontSizeMultiplier={maxFixedFontScale} style={styles.title}>
          {t(`Shop:add.share.${kind}Title`)}
        </Text>
        {published && <Text style={styles.description}>{t(`Shop:add.share.${kind}Description`)}</Text>}
        <View style={styles.panel}>
          <ShareItem target={kind} id={id} previewCard={<GroupPreviewCard kind={kind} id={id} />} />
        </View>
      </ScreenFrame>
    </SafeAreaView>
  );
}

/**
 * `flexGrow` lets the content fill a tall screen and still scroll on a low one. The text colours
 * are those for containers, although the title and description stand outside the panel.
 */
const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: Spacing.MD },
  content: { flexGrow: 1, gap: Spacing.MD, padding: Spacing.MD },
  title: { ...ThemedFonts.H0, color: ThemedColors.textOnContainer, textAlign: 'center' },
  description: { ...ThemedFonts.P1, color: ThemedColors.textOnContainer, textAlign: 'center' },
  panel: { marginTop: Spacing.MD, borderRadius: BorderRadiuses.ML, backgroundColor: ThemedColors.container },
});
