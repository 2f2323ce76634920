/*
 * Connects the editor's store with the sheet. Whether it is open and at which position comes from
 * the store, and the sheet reports drags and its dismissal back through `setPosition` and
 * `closeEditor`. The shared `animatedIndex` goes to the sheet, its content and the tabs in the
 * footer, so these can follow the movement between two positions.
 */
import { useEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { SchemaEventTracking } from '@/eventTracking/SchemaEventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { BottomSheet, useSheetRef } from '@/modules/common';
import { closeEditor, setPosition, useAppearanceEditorStore } from './AppearanceEditorStore';
import { AppearanceTabsNavigation } from './AppearanceTabsNavigation';
import { BottomSheetStageManager } from './BottomSheetStageManager';

/** The heights of `SnapPoint`'s positions. At the first, only the tabs show. */
const snapPoints = [80, '50%', '85%', '100%'] as const;

/** The appearance editor: a sheet over the page's preview, which stays usable. Open it with `openEditor`. */
export function AppearanceEditor() {
  const { t } = useTranslation();
  const { isOpen, position } = useAppearanceEditorStore();
  const sheet = useSheetRef(isOpen);
  // Starts at -1, one below the first snap point, as the sheet is closed at first.
  const animatedIndex = useSharedValue(-1);

  // Tracks a view on opening and again whenever the position changes while the editor is open.
  // Closing sends nothing.
  useEffect(() => {
    if (!isOpen) return;
    SchemaEventTracking.trackEvent('ScreenViewedGolden', {
      screen: { screenTitle: 'Profile Appearance' },
    });
  }, [isOpen, position]);

  return (
    <BottomSheet
      ref={sheet}
      isModal={false}
      isScrollable={false}
      dragsByHandleOnly
      snapPoints={snapPoints}
      index={position}
      onIndexChange={setPosition}
      onDismiss={closeEditor}
      animatedIndex={animatedIndex}
      aria-label={t('Profile:ProfileScreen.editProfile')}
      footer={<AppearanceTabsNavigation animatedIndex={animatedIndex} />}
    >
      <BottomSheetStageManager animatedIndex={animatedIndex} />
    </BottomSheet>
  );
}
