import { Modal, Pressable, StyleSheet } from 'react-native';
import { useTranslation } from '../../../../i18n/useTranslation';
import { ContentAwareTooltip, type TooltipProps } from './ContentAwareTooltip';

type Props = TooltipProps & {
  isTooltipShown: boolean;
  /** Runs at a touch anywhere, and at the back action. Whoever shows the tooltip takes it away. */
  onOverlayDismiss: () => void;
};

/** A bubble that points at a view of the screen below, until the next touch. */
export function TooltipOverlay({ isTooltipShown, onOverlayDismiss, ...tooltip }: Props) {
  const { t } = useTranslation();
  return (
    <Modal
      transparent
      visible={isTooltipShown}
      animationType="fade"
      statusBarTranslucent
      onRequestClose={onOverlayDismiss}
    >
      <Pressable
        tabIndex={-1}
        aria-label={t('Global:close')}
        onPress={onOverlayDismiss}
        style={StyleSheet.absoluteFill}
      />
      <ContentAwareTooltip {...tooltip} />
    </Modal>
  );
}
