/*
 * Edits the start and end of the open link's schedule, each with its own date and zone picker, and
 * offers to clear both. The rules module turns the stored modifiers into picker values and each
 * edit into modifiers to save. All edits, the clearing included, pass through one save function,
 * which sends the change and shows a toast on success. The device's zone is handed to the rules
 * throughout.
 */
import { View } from 'react-native';
import type { LinkModifiersInput } from '@/api/generated/types';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, DateInput, deviceTimezone, Icon, TimezonePicker } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { useSetGuardedModifiers } from '../conflicts/useSetGuardedModifiers';
import { PanelText } from '../parts/PanelText';
import { showSavedToast } from '../parts/showSavedToast';
import { changeScheduleDate, changeScheduleZone, clearedSchedule, Schedule, scheduleInputs } from './scheduleRules';

const eventAttributes = { changeType: 'Changed', linkModifier: 'Schedule', linkModifierDetail: 'Schedule' } as const;

export function ScheduleLinkConfig() {
  const { t } = useTranslation();
  const { link } = useLinkEditorContext();
  const setLinkModifiers = useSetGuardedModifiers();
  // A link without modifiers is treated as an empty schedule, so the pickers are still drawn.
  const schedule = link.modifiers ?? {};
  // One bound is enough: a link with just a start or just an end counts as scheduled and can be
  // cleared.
  const isScheduled = Boolean(link.modifiers?.scheduleStart || link.modifiers?.scheduleEnd);
  const deviceZone = deviceTimezone();

  async function save(modifiers: LinkModifiersInput | undefined, toast?: 'linkScheduled' | 'scheduleCleared') {
    // The rules may return no modifiers for an edit; then there is no save, event or toast.
    if (!modifiers) return;
    const { data } = await setLinkModifiers({ modifiers, eventAttributes });
    // Needs both a result with data and a toast to show, as some saves pass none.
    if (data && toast) showSavedToast(t(`ConfigPanel:SCHEDULED_LINK.toastMessage.${toast}`));
  }

  const changeDate = (bound: Schedule, instant: number) =>
    void save(changeScheduleDate(schedule, bound, instant, deviceZone), 'linkScheduled');

  // Without a start or an end, a new zone schedules nothing yet, so it is saved without the toast.
  // With either one set, the zone affects a real schedule and is confirmed.
  const changeZone = (bound: Schedule, zone: string) =>
    void save(changeScheduleZone(schedule, bound, zone, deviceZone), isScheduled ? 'linkScheduled' : undefined);

  // Each entry from the rules draws one pair of pickers. The bound serves as the key, completes
  // the translation keys and tells the handlers which end of the schedule to change.
  return (
    <>
      <PanelText helpUrl={t('URL:scheduleLinkHelp')}>{t('ConfigPanel:SCHEDULED_LINK.description')}</PanelText>
      {scheduleInputs(schedule, deviceZone).map(({ bound, zone, date, minDate }) => (
        <View key={bound}>
          <DateInput
            title={t(`ConfigPanel:SCHEDULED_LINK.time.${bound}`)}
            subTitle={t(`ConfigPanel:SCHEDULED_LINK.time.${bound}Picker`)}
            titleMarginTop={bound === Schedule.END ? Spacing.SM : 0}
            date={date}
            minDate={minDate}
            timezone={zone}
            onChange={(instant) => changeDate(bound, instant)}
          />
          <TimezonePicker
            subTitle={t(`ConfigPanel:SCHEDULED_LINK.timezone.${bound}`)}
            inputMarginTop={Spacing.SM}
            timezone={zone}
            onChange={(newZone) => changeZone(bound, newZone)}
          />
        </View>
      ))}
      <Button
        type="outline"
        fullWidth
        title={t('ConfigPanel:SCHEDULED_LINK.clear')}
        Icon={isScheduled ? ClearIcon : DisabledClearIcon}
        disabled={!isScheduled}
        onPress={() => void save(clearedSchedule(deviceZone), 'scheduleCleared')}
      />
    </>
  );
}

/**
 * The button takes a component and not an element, so each colour has its own, defined out here to
 * keep its identity between renders.
 */
const ClearIcon = () => <Icon name="cancel" size={16} color={ThemedColors.textPrimary} />;
const DisabledClearIcon = () => <Icon name="cancel" size={16} color={ThemedColors.textDisabled} />;
