import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { hitSlopProps } from '@/platform/hitSlop';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import type { LinkConfig } from '../shared/constants';
import type { LinkEditorTab } from '../shared/tabs/tabRules';

type Props = {
  tabs: readonly LinkEditorTab[];
  /** Opens the editor on a tab. */
  onPress: (config: LinkConfig) => void;
  /** Stands at the right end. */
  badge: ReactNode;
};

/** The features that a link uses. Each opens the editor where it is set up. */
export function ConfigButtons({ tabs, onPress, badge }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <View style={styles.buttons}>
        {tabs.map(({ config, svgIcon: TabIcon }, place) => (
          // By place: a row that the list gives another link keeps its buttons and changes their drawings.
          <Pressable
            key={place}
            testID={config}
            accessibilityRole="button"
            accessibilityLabel={`ConfigButton ${t(`ConfigButtons:${config}`)}`}
            {...hitSlopProps(touchRoom)}
            onPress={() => onPress(config)}
            style={styles.button}
          >
            {TabIcon && <TabIcon size={iconSize} color={ThemedColors.iconLinkEditorDefault} />}
            {tick}
          </Pressable>
        ))}
      </View>
      {badge}
    </View>
  );
}

const iconSize = 16;

/** To 44 points in height, and halfway to its neighbours. */
const touchRoom = { top: 14, bottom: 14, left: Spacing.SM, right: Spacing.SMD };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', minHeight: iconSize, marginTop: Spacing.SMD },
  buttons: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: Spacing.SMD },
  button: { width: iconSize, height: iconSize },
  tick: { position: 'absolute', right: -10, bottom: -Spacing.XXS },
});

const tick = (
  <View style={styles.tick}>
    <Icon name="check" size={9} strokeWidth={4} color={ThemedColors.iconLinkEditorDefault} />
  </View>
);
