/*
 * Shows the creator's page with the appearance editor above it. The isOpen flag in the editor's
 * store drives the layout: while it is set, the page shrinks and a done button appears. Otherwise
 * a preview that fills the screen has square bottom corners and, once the page has loaded, an edit
 * button. Both buttons change only the store, and the editor component stays mounted in either
 * state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { AnimatedButton, FullScreenError, Haptics, Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { AppearanceEditor } from '../editor/AppearanceEditor';
import { closeEditor, openEditor, useAppearanceEditorStore } from '../editor/AppearanceEditorStore';
import { PagePreview } from '../shared/PagePreview';
import { usePictureAction } from './usePictureAction';
import { useReloadKey } from './useReloadKey';

type Props = {
  /** From a deep link. */
  action?: string;
  /** The page ends at the tab bar, and the button that opens the editor floats over it. */
  fillsScreen?: boolean;
};

/** The live page, which steps back while the appearance editor is open over it. */
export function ProfilePreview({ action, fillsScreen = false }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Holds the boolean that PagePreview passes to onLoadEnd. Only the edit button waits for it: the
  // done button doesn't, so the editor can be closed even if the page never loads.
  const [hasLoaded, setHasLoaded] = useState(false);
  const isEditing = useAppearanceEditorStore(({ isOpen }) => isOpen);
  // withTiming starts from the scale of the moment, so closing the editor while the page still
  // shrinks turns it back without a jump. At 0.95 a page 400 wide becomes 380, with 10 free on
  // each side.
  const stepBack = useAnimatedStyle(() => ({ transform: [{ scale: withTiming(isEditing ? 0.95 : 1) }] }));
  usePictureAction(action);

  // Later children lie above earlier ones, so the editor comes last, after the page and the
  // buttons.
  return (
    <View style={staticStyles.fill}>
      <Animated.View
        collapsable={false}
        style={[styles.page, fillsScreen && !isEditing && staticStyles.squareBottom, stepBack]}
      >
        <PagePreview
          reloadKey={useReloadKey()}
          onLoadEnd={setHasLoaded}
          renderFailure={(retry) => (
            <FullScreenError
              title={t('Global:error.title')}
              subTitle={t('Preview:loadingError.caption')}
              buttonText={t('Global:tryAgain')}
              buttonTestID="try-again-button"
              onButtonPress={retry}
              containerStyle={[staticStyles.failure, isEditing && staticStyles.failureAboveEditor]}
            />
          )}
        />
      </Animated.View>
      {isEditing && (
        <AnimatedButton
          label={t('Profile:ProfileScreen.done')}
          icon={<Icon name="check" size={16} />}
          onPress={() => {
            Haptics.medium();
            closeEditor();
          }}
          style={staticStyles.doneButton}
        />
      )}
      {fillsScreen && hasLoaded && !isEditing && (
        <View style={staticStyles.editButton}>
          <AnimatedButton
            label={t('Profile:ProfileScreen.editProfile')}
            icon={<Icon name="edit" size={16} />}
            onPress={() => {
              Haptics.medium();
              // Names no tab, unlike the calls in ProfileActions, and so leaves the choice to the
              // store.
              openEditor();
            }}
          />
        </View>
      )}
      <AppearanceEditor />
    </View>
  );
}

/**
 * editButton spans the whole width to center its child, and box-none lets touches beside the
 * button reach the page. failureAboveEditor moves the error to the top, because the sheet would
 * cover a centered one.
 */
const staticStyles = StyleSheet.create({
  fill: { flex: 1 },
  squareBottom: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  failure: { paddingHorizontal: Spacing.L },
  failureAboveEditor: { justifyContent: 'flex-start', paddingTop: Spacing.XXL },
  doneButton: { position: 'absolute', top: Spacing.MD, right: Spacing.MD },
  editButton: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: Spacing.MD,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
});

/**
 * The hidden overflow clips the live page to the rounded corners.
 */
const themedStyles = ThemedStyleSheet.create({
  page: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: BorderRadiuses.ML,
    backgroundColor: ThemedColors.background,
  },
});
