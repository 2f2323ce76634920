/*
 * Lays out a setting as a titled card with an optional switch, a load state and room for further
 * content. The load state decides what stands beside the texts: a skeleton while loading, the
 * switch once the value is known, and nothing after a failure, when an error with a retry appears
 * below. The switch itself is a component of its own that keeps the choice until it is saved.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { SectionFrame, SkeletonLoader, Switch, useChoice, type LoadState } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  title: string;
  description: string;
  /**
   * Undefined is shown as off, so a value that has to be loaded needs `load` beside it.
   */
  toggleValue?: boolean;
  /** Adds a switch, and saves what it is set to. Reports its own failures. */
  onPress?: (isOn: boolean) => Promise<boolean>;
  /** The request that brings `toggleValue`, unless that is always known. */
  load?: LoadState;
  /**
   * Shown below the texts whatever the load state is, even after a failure.
   */
  children?: ReactNode;
};

/** One setting of the shop, or a group of them. */
export function ShopSettingsCard({ title, description, toggleValue = false, onPress, load, children }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Without `load` the switch appears at once. With a failed one it is left out, because an
  // unknown setting would otherwise look as if it were off.
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.description}>{description}</Text>
        </View>
        {load?.isLoading && <SkeletonLoader width={38} height={23} />}
        {onPress && !load?.isLoading && !load?.hasFailed && (
          <SettingSwitch label={title} saved={toggleValue} save={onPress} />
        )}
      </View>
      {load?.hasFailed && (
        <SectionFrame
          isInline
          hasFailed
          errorTitle={t('Settings:shopScreen.isNotFoundErrorTitle')}
          onRetry={load.onRetry}
        />
      )}
      {children}
    </View>
  );
}

type SwitchProps = { label: string; saved: boolean; save: (isOn: boolean) => Promise<boolean> };

/**
 * Being separate from the card, it calls `useChoice` only when there is a switch. The card
 * couldn't call a hook conditionally.
 */
function SettingSwitch({ label, saved, save }: SwitchProps) {
  const styles = useThemedStyleSheet(themedStyles);
  // `value` can run ahead of `saved`: the switch moves as soon as it is pressed, and goes back if
  // saving is refused.
  const { value, choose } = useChoice({ saved, save, hasOwnQueue: true });
  return <Switch size="extra-small" aria-label={label} value={value} onValueChange={choose} style={styles.switch} />;
}

const themedStyles = ThemedStyleSheet.create({
  card: {
    gap: Spacing.MD,
    padding: Spacing.MD,
    borderWidth: 1,
    borderColor: ThemedColors.sectionDefaultBorder,
    borderRadius: BorderRadiuses.MD,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MD },
  texts: { flex: 1, gap: Spacing.XS },
  title: ThemedFonts.SubH1,
  description: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  // Scales from the right, so that it lines up with the card's content.
  switch: { transformOrigin: 'right' },
});
