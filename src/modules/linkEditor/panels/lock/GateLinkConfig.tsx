/*
 * Lists a row for each lock type that the app can set and keeps at most one of them expanded. The
 * rows share one change function for the link and read the stored gate from the editor context.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { PanelSection } from '../parts/PanelSection';
import { PanelText } from '../parts/PanelText';
import { GateLinkInput } from './GateLinkInput';
import { lockTypes, type LockType } from './gateRules';
import { useChangeGate } from './useChangeGate';

export function GateLinkConfig() {
  const { t } = useTranslation();
  const { link } = useLinkEditorContext();
  const changeGate = useChangeGate(link.id);
  // Undefined while all rows are collapsed, as at first.
  const [expanded, setExpanded] = useState<LockType>();

  function setRowExpanded(gateType: LockType, isExpanded: boolean) {
    // Unchecking a collapsed row reports a collapse too. It must not close another row that is
    // open, so the state is cleared only for the row that holds it.
    if (isExpanded) setExpanded(gateType);
    else if (gateType === expanded) setExpanded(undefined);
  }

  return (
    <>
      <PanelText>{t('ConfigPanel:GATED_LINK.description')}</PanelText>
      <PanelSection title={t('ConfigPanel:GATED_LINK.radioHeading')}>
        {lockTypes.map((gateType) => (
          <GateLinkInput
            key={gateType}
            id={link.id}
            gateType={gateType}
            gate={link.rules?.gate}
            isCollapsed={gateType !== expanded}
            setExpanded={(isExpanded) => setRowExpanded(gateType, isExpanded)}
            changeGate={changeGate}
          />
        ))}
      </PanelSection>
    </>
  );
}
