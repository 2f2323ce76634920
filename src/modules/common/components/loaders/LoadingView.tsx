/*
 * Fills the space it is given with one centred animation, looked up by key in a table, and
 * presents it to assistive technology as a progress bar with a translated label. Colours come from
 * a themed style sheet that a hook resolves for the current theme.
 */
import type { ComponentType } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { FadingListView } from '../../illustrations/FadingListView';
import { LoadingCorvaView } from '../../illustrations/LoadingCorvaView';
import { MorphingListView } from '../../illustrations/MorphingListView';
import { ThreeGearsView } from '../../illustrations/ThreeGearsView';

export type LoaderType = 'fadingList' | 'morphingList' | 'threeGears' | 'loadingCorva';

type Props = { loaderType?: LoaderType; backgroundStyle?: StyleProp<ViewStyle> };

/**
 * Typing this as a Record makes a new LoaderType fail to compile until it has an entry here.
 * Entries are rendered without props, so a component that requires some can't be listed.
 */
const animations: Record<LoaderType, ComponentType> = {
  fadingList: FadingListView,
  morphingList: MorphingListView,
  threeGears: ThreeGearsView,
  loadingCorva: LoadingCorvaView,
};

/** A full-screen placeholder for content that is loading. */
export function LoadingView({ loaderType = 'fadingList', backgroundStyle }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Only the bottom inset becomes padding, so the animation is centred in the space above it. The
  // caller's backgroundStyle comes after both in the style array and can override either the
  // padding or the background.
  const { bottom } = useSafeAreaInsets();
  const Animation = animations[loaderType];
  return (
    <View
      testID="loading-view"
      role="progressbar"
      aria-label={t('Global:loading')}
      style={[styles.container, { paddingBottom: bottom }, backgroundStyle]}
    >
      <Animation />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemedColors.background,
  },
});
