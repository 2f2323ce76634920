import { View } from 'react-native';
import { Spacing } from '@/theme/Sizes';
import { HiddenAmazonAlert } from '../amazon/HiddenAmazonAlert';
import { hints } from '../shared/hints';
import { useHint } from '../shared/useHint';

/** Says that Amazon products are hidden for now, until it is dismissed. */
export function AmazonNotice() {
  const { isVisible, dismiss } = useHint(hints.amazonNotice);
  if (!isVisible) return null;
  return (
    <View style={{ marginHorizontal: Spacing.MD }}>
      <HiddenAmazonAlert onDismissPress={dismiss} />
    </View>
  );
}
