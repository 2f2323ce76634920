/*
 * Draws one lock as a card with a header and a body that opens below it. The parent decides which
 * row is expanded, while the row hook knows whether the lock is checked, and the body is open only
 * when both agree. Code and age locks have fields in the body, sensitive content just a
 * description.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Collapsible } from '@/modules/common';
import { GateType } from '@/modules/links/shared/constants';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { PanelText } from '../parts/PanelText';
import { LockFields } from './LockFields';
import { LockHeader } from './LockHeader';
import { useLockRow, type LockRowOptions } from './useLockRow';

/**
 * The id serves the checkbox alone, whose own id joins lock type and link id, as in "passcode_7".
 */
type Props = LockRowOptions & { id: number; setExpanded: (isExpanded: boolean) => void };

/** One lock: a checkbox that switches it, and its settings in a collapsible body. */
export function GateLinkInput({ id, setExpanded, ...options }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { gateType, gate, isCollapsed } = options;
  const row = useLockRow(options);
  // A refused check unchecks the row again, and its body goes with it.
  const isOpen = row.isChecked && !isCollapsed;

  // Runs for the checkbox and for a press on the header of an unchecked row, so that checking a
  // lock also reveals its settings. On a checked row the header only opens or closes the body and
  // never unchecks the lock.
  function toggle(isChecked: boolean) {
    setExpanded(isChecked);
    row.toggle(isChecked);
  }

  return (
    <View style={styles.card}>
      <LockHeader
        checkboxId={`${gateType}_${id}`}
        gateType={gateType}
        isChecked={row.isChecked}
        isActive={row.isActive}
        isOpen={isOpen}
        disabled={gateType === GateType.sensitiveContent && gate?.sensitiveContent?.enforced === true}
        onToggle={toggle}
        onPress={() => (row.isChecked ? setExpanded(!isOpen) : toggle(true))}
      />
      <Collapsible isOpen={isOpen}>
        <View style={styles.body}>
          {gateType === GateType.sensitiveContent ? (
            <PanelText>{t('ConfigPanel:GATED_LINK.lockInput.sensitiveContent.description')}</PanelText>
          ) : (
            <LockFields gateType={gateType} gate={gate} row={row} />
          )}
        </View>
      </Collapsible>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: ThemedColors.selectionDefaultBorder,
    borderRadius: BorderRadiuses.MD,
  },
  body: { gap: Spacing.L, padding: Spacing.MD, paddingTop: Spacing.XS },
});
