import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import type { LinkConfig } from '../constants';
import type { LinkEditorTab } from '../tabs/tabRules';

type Props = {
  /** Of the link. Screen readers say it with each button. */
  title: string | null;
  tabs: readonly LinkEditorTab[];
  /** Opens the editor on a tab. */
  onPress: (config: LinkConfig) => void;
  /** On the URL's line instead of one of their own. */
  isBesideUrl: boolean;
};

/** One icon for each feature that the link uses. Each opens the editor on that feature's tab. */
export function ConfigButtons({ title, tabs, onPress, isBesideUrl }: Props) {
  const { t } = useTranslation();
  return (
    <View style={[styles.buttons, isBesideUrl && styles.besideUrl]}>
      {tabs.map(({ config, svgIcon: TabIcon }, index) => (
        // Keyed by index, so that a recycled row reuses its buttons and only swaps their icons.
        <Pressable
          key={index}
          testID={`ConfigButton ${t(`ConfigButtons:${config}`)}`}
          role="button"
          aria-label={[t(`ConfigButtons:${config}`), title].filter(Boolean).join(': ')}
          {...hitSlopProps(isBesideUrl ? touchSlopBelowSwitch : touchSlop)}
          onPress={() => onPress(config)}
          style={styles.button}
        >
          {TabIcon && <TabIcon size={configButtonSize} color={ThemedColors.iconLinkEditorDefault} />}
          {tick}
        </Pressable>
      ))}
    </View>
  );
}

export const configButtonSize = 16;

/** Extends the touch target to 44 points in height, and about halfway to the neighbouring buttons. */
const touchSlop = { top: 14, bottom: 14, left: Spacing.SM, right: Spacing.SMD };
const touchSlopBelowSwitch = { ...touchSlop, top: Spacing.XS, bottom: Spacing.L };

const styles = StyleSheet.create({
  buttons: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: Spacing.SMD },
  besideUrl: { flexShrink: 0, marginLeft: Spacing.SMD, marginRight: Spacing.SM },
  button: { width: configButtonSize, height: configButtonSize },
  tick: { position: 'absolute', right: -10, bottom: -Spacing.XXS },
});

const tick = (
  <View style={styles.tick}>
    <Icon name="check" size={9} strokeWidth={4} color={ThemedColors.iconLinkEditorDefault} />
  </View>
);
