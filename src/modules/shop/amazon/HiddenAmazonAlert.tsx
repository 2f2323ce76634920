/*
 * Shows an info alert with a link that opens an explanatory dialog. The dialog is open for as long
 * as it is mounted, so a single boolean drives it: the link sets it, and the dialog's `onClose`
 * clears it. Nothing here checks the shop's settings, so the caller decides when the alert belongs
 * on the screen.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, Anchor } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShopAmazonOnboardDialog } from './ShopAmazonOnboardDialog';

/** Says that the shop hides Amazon products for now, and explains why in a dialog. */
export function HiddenAmazonAlert({ onDismissPress }: { onDismissPress?: () => void }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const [isExplained, setIsExplained] = useState(false);
  // The dialog is a sibling of the alert, so its place in the tree doesn't depend on how the alert
  // lays out its message.
  return (
    <>
      <Alert
        type="info"
        onDismissPress={onDismissPress}
        messageComponent={
          <>
            <Text style={styles.message}>{t('Shop:amazonOnboarding.productHiddenTitle')}</Text>
            <Anchor standalone onPress={() => setIsExplained(true)}>
              {t('Shop:amazonOnboarding.tapForDetails')}
            </Anchor>
          </>
        }
      />
      {isExplained && <ShopAmazonOnboardDialog onClose={() => setIsExplained(false)} />}
    </>
  );
}

const themedStyles = ThemedStyleSheet.create({
  message: { ...ThemedFonts.P2, color: ThemedColors.textOnContainer },
});
