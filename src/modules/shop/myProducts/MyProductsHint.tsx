/*
 * Shows an info box for as long as its hint counts as visible. Closing it tracks the press and
 * then dismisses the hint.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { hints } from '../shared/hints';
import { useHint } from '../shared/useHint';
import { trackPress } from '../trackPress';

/** Explains the list until it is closed once on this device. */
export function MyProductsHint() {
  const { t } = useTranslation();
  const { isVisible, dismiss } = useHint(hints.myProducts);
  // Returns nothing at all instead of an empty frame, whose padding would leave a gap above the
  // list.
  if (!isVisible) return null;

  function close() {
    trackPress('CloseMyProductsNewUserTooltip');
    dismiss();
  }

  return (
    <View style={styles.frame}>
      <Alert type="info" title={t('Shop:tooltips.myProducts')} onDismissPress={close} />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { paddingHorizontal: Spacing.MD, paddingVertical: Spacing.SM } });
