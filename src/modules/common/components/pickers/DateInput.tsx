import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocale } from '../../../../core/locale';
import { useTranslation } from '../../../../i18n/useTranslation';
import { Spacing } from '../../../../theme/Sizes';
import { convertToDisplayDateWithTimezone, toInstant, type PointInTime } from '../../dates/displayDate';
import { deviceTimezone } from '../../dates/zones';
import { PromptActionSheet } from '../actionSheet/PromptActionSheet';
import { within, type Range } from './dateWheelRules';
import { DateWheel } from './DateWheel';
import { PickerTitle } from './PickerTitle';
import { SelectableInput } from './SelectableInput';

type Props = {
  date?: PointInTime;
  /** Name of the zone in whose clock time the date is shown and chosen; the device's own when left out. */
  timezone?: string;
  /** The earliest date to choose; now when left out. */
  minDate?: PointInTime;
  onChange?: (instant: number) => void;
  title?: string;
  titleMarginTop?: number;
  /** The heading of the sheet. */
  subTitle?: string;
};

/** A field for a date and a time within the coming year. */
export function DateInput({ date, timezone, minDate, onChange, title = '', titleMarginTop = 32, subTitle }: Props) {
  const { t } = useTranslation();
  const { locale } = useLocale();
  const zone = timezone || deviceTimezone();
  /** What the wheels may choose from, fixed while they show. */
  const [range, setRange] = useState<Range>();
  const [turnedTo, setTurnedTo] = useState<number>();
  const given = date === undefined ? undefined : toInstant(date);
  const shown = turnedTo ?? given;
  const chosen = within(range ?? rangeFrom(minDate), shown || 0);

  function save(close: () => void) {
    close();
    // Time has passed since the sheet opened.
    onChange?.(Math.max(Date.now(), chosen));
  }

  function forgetChoice() {
    setRange(undefined);
    setTurnedTo(undefined);
  }

  return (
    <View>
      <PickerTitle text={title} titleStyles={{ marginTop: titleMarginTop }} />
      <View style={styles.field}>
        <SelectableInput
          value={shown === undefined ? '' : convertToDisplayDateWithTimezone(shown, zone)}
          placeholder={t('DatePicker:label')}
          accessibilityLabel={title}
          onPress={() => setRange(rangeFrom(minDate))}
          activeOpacity={1}
          paddingVertical={7}
        />
      </View>
      <PromptActionSheet
        isVisible={range !== undefined}
        headerText={subTitle || t('DatePicker:label')}
        subHeaderText={convertToDisplayDateWithTimezone(chosen, zone, 'YYYY')}
        cancelText={t('Global:cancel')}
        confirmText={t('Global:save')}
        onCancel={(close) => close()}
        onConfirm={save}
        onClose={forgetChoice}
      >
        {range && <DateWheel instant={chosen} zone={zone} range={range} locale={locale} onChange={setTurnedTo} />}
      </PromptActionSheet>
    </View>
  );
}

function rangeFrom(minDate: PointInTime | undefined): Range {
  const now = new Date();
  const latest = new Date(now).setFullYear(now.getFullYear() + 1);
  const earliest = Math.max(now.getTime(), minDate === undefined ? 0 : toInstant(minDate));
  return { earliest: Math.min(earliest, latest), latest };
}

const styles = StyleSheet.create({ field: { marginTop: Spacing.MD } });
