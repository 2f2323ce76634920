import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/locale';
import { useTranslation } from '@/i18n/useTranslation';
import { Spacing } from '@/theme/Sizes';
import { convertToDisplayDateWithTimezone, toInstant, type PointInTime } from '../../dates/displayDate';
import { deviceTimezone } from '../../dates/zones';
import { PromptActionSheet } from '../actionSheet/PromptActionSheet';
import { DateWheel } from './DateWheel';
import { clampToRange, type Range } from './dateWheelRules';
import { PickerTitle } from './PickerTitle';
import { SelectableInput } from './SelectableInput';

type Props = {
  /** Undefined or 0 means no date. */
  date?: PointInTime;
  /** The IANA time zone in which the date is shown and picked. Defaults to the device's. */
  timezone?: string;
  /** The earliest selectable date. Undefined or 0 means now. */
  minDate?: PointInTime;
  onChange?: (instant: number) => void;
  title?: string;
  titleMarginTop?: number;
  /** The heading of the sheet. */
  subTitle?: string;
};

/** A field for a date and a time within the coming year. */
export function DateInput({ date = 0, timezone, minDate, onChange, title = '', titleMarginTop = 32, subTitle }: Props) {
  const { t } = useTranslation();
  const { locale } = useLocale();
  const zone = timezone || deviceTimezone();
  const [isOpen, setIsOpen] = useState(false);
  /** Used as "now" while the sheet is open, so the range doesn't move under the wheels. */
  const [openedAt, setOpenedAt] = useState(Date.now);
  const [draft, setDraft] = useState<number>();
  /** A turning wheel reports as "Save" is pressed, too late for the next render. */
  const latestDraft = useRef<number>(undefined);
  const displayed = draft ?? toInstant(date);
  const range = rangeAt(openedAt, minDate);
  const selected = clampToRange(range, displayed || openedAt);

  function open() {
    setOpenedAt(Date.now());
    setIsOpen(true);
  }

  function changeDraft(next: number | undefined) {
    latestDraft.current = next;
    setDraft(next);
  }

  function save(close: () => void) {
    const chosen = latestDraft.current ?? selected;
    close();
    // The selected time may have passed since the sheet opened.
    onChange?.(Math.max(Date.now(), chosen));
  }

  function discardDraft() {
    setIsOpen(false);
    changeDraft(undefined);
  }

  return (
    <View>
      <PickerTitle text={title} titleStyles={{ marginTop: titleMarginTop }} />
      <View style={styles.field}>
        <SelectableInput
          value={displayed === 0 ? '' : convertToDisplayDateWithTimezone(displayed, zone)}
          placeholder={t('DatePicker:label')}
          aria-label={title}
          onPress={open}
          activeOpacity={1}
          paddingVertical={7}
        />
      </View>
      <PromptActionSheet
        isVisible={isOpen}
        headerText={subTitle || t('DatePicker:label')}
        subHeaderText={convertToDisplayDateWithTimezone(selected, zone, 'YYYY')}
        cancelText={t('Global:cancel')}
        confirmText={t('Global:save')}
        onCancel={(close) => close()}
        onConfirm={save}
        onClose={discardDraft}
      >
        <DateWheel instant={selected} zone={zone} range={range} locale={locale} onChange={changeDraft} />
      </PromptActionSheet>
    </View>
  );
}

function rangeAt(now: number, minDate: PointInTime = 0): Range {
  const latest = new Date(now).setFullYear(new Date(now).getFullYear() + 1);
  return { earliest: Math.min(toInstant(minDate) || now, latest), latest };
}

const styles = StyleSheet.create({ field: { marginTop: Spacing.MD } });
