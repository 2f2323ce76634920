/*
 * Lays out the content of the sheet for a ready shop: a close button, a picture, texts and a
 * switch that publishes. It keeps no state of its own. The switch shows the stored setting, and
 * both actions go to the parent, which owns the sheet and closes it.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { CloseButton, Icon, Switch } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Shadows } from '@/theme/Shadows';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShopIllustration } from '../shared/illustrations/ShopIllustration';
import { useSetShopEnabled } from '../shared/useSetShopEnabled';

type Props = { onPublish: () => void; onClose: () => void };

export function ShopIsReadyForm({ onPublish, onClose }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Read from the shared setting, so the switch turns on when that changes and not merely because
  // it was touched.
  const { isShopEnabled } = useSetShopEnabled();
  const switchLabel = t('ShopScreen:shopIsReady.switchLabel');
  // The switch is disabled once the shop is enabled, so onPublish only ever means turning it on
  // and can ignore the value it is passed. A quick second tap can still get through before that,
  // and the parent has to cope with it.
  return (
    <View style={styles.content}>
      <CloseButton onPress={onClose} wrapperStyles={styles.close} />
      <ShopIllustration name="shopReady" width={260} />
      <Text role="heading" style={styles.title}>
        {t('ShopScreen:shopIsReady.title')}
      </Text>
      <Text style={styles.description}>{t('ShopScreen:shopIsReady.description')}</Text>
      <View style={styles.row}>
        <Icon name="shop" />
        <Text style={styles.label}>{switchLabel}</Text>
        <Switch
          size="small"
          aria-label={switchLabel}
          value={isShopEnabled}
          disabled={isShopEnabled}
          onValueChange={onPublish}
        />
      </View>
    </View>
  );
}

/**
 * The content is centred, which would shrink the row to its contents and centre the close button,
 * hence the full width and the alignment of its own.
 */
const themedStyles = ThemedStyleSheet.create({
  content: { alignItems: 'center', gap: Spacing.MD, padding: Spacing.MD, paddingBottom: Spacing.L },
  close: { alignSelf: 'flex-end', margin: 0 },
  title: { ...ThemedFonts.SubH0, lineHeight: 30, textAlign: 'center' },
  description: { ...ThemedFonts.P1, color: ThemedColors.textSecondary, textAlign: 'center' },
  row: {
    ...Shadows.Light,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SMD,
    width: '100%',
    marginTop: Spacing.SM,
    padding: Spacing.MD,
    borderWidth: 1,
    borderColor: ThemedColors.sectionDefaultBorder,
    borderRadius: BorderRadiuses.MD,
    backgroundColor: ThemedColors.container,
  },
  label: { ...ThemedFonts.SubH2, flex: 1 },
});
