import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { noFocusRing } from '@/platform/focusRing';
import { Pressable } from '@/platform/Pressable';
import { ModalLayer } from '../layers/ModalLayer';
import { ContentAwareTooltip, type TooltipProps } from './ContentAwareTooltip';

type Props = TooltipProps & {
  isTooltipShown: boolean;
  /** Called on any backdrop press and on the back action. The caller must hide the tooltip. */
  onOverlayDismiss: () => void;
};

/** A modal tooltip that points at `targetView`. */
export function TooltipOverlay({ isTooltipShown, onOverlayDismiss, ...tooltip }: Props) {
  const { t } = useTranslation();
  if (!isTooltipShown) return null;
  return (
    <ModalLayer onBack={onOverlayDismiss}>
      <Pressable tabIndex={-1} aria-label={t('Global:close')} onPress={onOverlayDismiss} style={styles.backdrop} />
      <ContentAwareTooltip {...tooltip} />
    </ModalLayer>
  );
}

const styles = StyleSheet.create({ backdrop: { ...StyleSheet.absoluteFill, ...noFocusRing } });
