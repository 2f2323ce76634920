import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, usePressHoldOnChange } from '@/modules/common';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import type { LinkMessage } from './linkMessages';

type Props = {
  linkId: number;
  messageCode: LinkMessage['code'];
  /** Render prop: returns the message with the close button placed in it. */
  children: (closeButton: ReactNode) => ReactNode;
};

/** Lets the user dismiss a message. This isn't persisted: it shows again on the next mount. */
export function Dismissable({ linkId, messageCode, children }: Props) {
  const { t } = useTranslation();
  const [isShown, setIsShown] = useState(true);
  usePressHoldOnChange(isShown);
  if (!isShown) return null;
  return children(
    <Pressable
      testID={`dismiss-${messageCode}-${linkId}`}
      role="button"
      aria-label={t('Global:close')}
      {...hitSlopProps(Spacing.SM)}
      onPress={() => setIsShown(false)}
      style={styles.close}
    >
      <Icon name="close" size={16} color={ThemedColors.iconOnLightBackground} />
    </Pressable>,
  );
}

const styles = StyleSheet.create({
  close: { alignItems: 'center', justifyContent: 'center', width: 28, height: 28 },
});
