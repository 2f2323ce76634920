import { useState } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, Anchor } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShopAmazonOnboardDialog } from '../amazon/ShopAmazonOnboardDialog';
import { hints } from '../shared/hints';
import { useHint } from '../shared/useHint';

/** Says that Amazon products are hidden for now, until it is dismissed. */
export function AmazonNotice() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { isVisible, dismiss } = useHint(hints.amazonNotice);
  const [isExplained, setIsExplained] = useState(false);
  if (!isVisible) return null;
  return (
    <View style={styles.area}>
      <Alert
        type="info"
        onDismissPress={dismiss}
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
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  area: { marginHorizontal: Spacing.MD },
  message: { ...ThemedFonts.P2, color: ThemedColors.textOnContainer },
});
