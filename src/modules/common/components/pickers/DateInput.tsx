import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/locale';
import { useTranslation } from '@/i18n/useTranslation';
import { Spacing } from '@/theme/Sizes';
import { convertToDisplayDateWithTimezone, toInstant, type PointInTime } from '../../dates/displayDate';
import { deviceTimezone } from '../../dates/zones';
import { PromptActionSheet } from '../actionSheet/PromptActionSheet';
import { DateWheel } from './DateWheel';
import { within, type Range } from './dateWheelRules';
import { PickerTitle } from './PickerTitle';
import { SelectableInput } from './SelectableInput';

type Props = {
  /** Left out or 0 while there is none. */
  date?: PointInTime;
  /** Name of the zone in whose clock time the date is shown and chosen; the device's own when left out. */
  timezone?: string;
  /** The earliest date to choose; now when left out or 0. */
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
  /** The wheels' present: it stands still while they show. */
  const [openedAt, setOpenedAt] = useState(Date.now);
  const [turnedTo, setTurnedTo] = useState<number>();
  const shown = turnedTo ?? toInstant(date);
  const range = rangeAt(openedAt, minDate);
  const chosen = within(range, shown || openedAt);

  function open() {
    setOpenedAt(Date.now());
    setIsOpen(true);
  }

  function save(close: () => void) {
    close();
    // Time has passed since the sheet opened.
    onChange?.(Math.max(Date.now(), chosen));
  }

  function forgetChoice() {
    setIsOpen(false);
    setTurnedTo(undefined);
  }

  return (
    <View>
      <PickerTitle text={title} titleStyles={{ marginTop: titleMarginTop }} />
      <View style={styles.field}>
        <SelectableInput
          value={shown === 0 ? '' : convertToDisplayDateWithTimezone(shown, zone)}
          placeholder={t('DatePicker:label')}
          accessibilityLabel={title}
          onPress={open}
          activeOpacity={1}
          paddingVertical={7}
        />
      </View>
      <PromptActionSheet
        isVisible={isOpen}
        headerText={subTitle || t('DatePicker:label')}
        subHeaderText={convertToDisplayDateWithTimezone(chosen, zone, 'YYYY')}
        cancelText={t('Global:cancel')}
        confirmText={t('Global:save')}
        onCancel={(close) => close()}
        onConfirm={save}
        onClose={forgetChoice}
      >
        <DateWheel instant={chosen} zone={zone} range={range} locale={locale} onChange={setTurnedTo} />
      </PromptActionSheet>
    </View>
  );
}

function rangeAt(now: number, minDate: PointInTime = 0): Range {
  const latest = new Date(now).setFullYear(new Date(now).getFullYear() + 1);
  return { earliest: Math.min(toInstant(minDate) || now, latest), latest };
}

const styles = StyleSheet.create({ field: { marginTop: Spacing.MD } });
