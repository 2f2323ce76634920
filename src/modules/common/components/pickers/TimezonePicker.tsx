/*
 * Shows a time zone in a read-only field and opens a `ChoicePicker` to change it. The zone is
 * controlled: a choice only goes to `onChange`, and the field shows it once the caller passes it
 * back as `timezone`. The component itself remembers only whether the picker is open.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { TIMEZONE_OPTIONS, timezoneOptionOf } from '../../dates/timezoneOptions';
import { deviceTimezone } from '../../dates/zones';
import { ChoicePicker } from './ChoicePicker';
import { PickerTitle } from './PickerTitle';
import { SelectableInput } from './SelectableInput';

type Props = {
  /** An IANA time zone. Defaults to the device's. */
  timezone?: string;
  onChange?: (timezone: string) => void;
  title?: string;
  titleMarginTop?: number;
  inputMarginTop?: number;
  /**
   * The heading of the picker, in place of the translated default.
   */
  subTitle?: string;
};

export function TimezonePicker({
  timezone,
  onChange,
  title = '',
  titleMarginTop = 32,
  inputMarginTop = 16,
  subTitle,
}: Props) {
  const { t } = useTranslation();
  // Also names the field for screen readers when there is no title.
  const header = subTitle || t('Timezone:label');
  // An empty string falls back to the device's zone too, which `??` would not do.
  const zone = timezone || deviceTimezone();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      {title ? <PickerTitle text={title} titleStyles={{ marginTop: titleMarginTop }} /> : null}
      <View style={{ marginTop: inputMarginTop }}>
        <SelectableInput
          value={timezoneOptionOf(zone)?.label}
          aria-label={title || header}
          onPress={() => setIsOpen(true)}
          activeOpacity={1}
          paddingVertical={7}
        />
      </View>
      <ChoicePicker
        isOpen={isOpen}
        // The options are expensive to build, so wait until the picker opens.
        options={isOpen ? TIMEZONE_OPTIONS() : []}
        value={zone}
        title={header}
        aria-label={header}
        onChoose={(value) => onChange?.(value)}
        onClose={() => setIsOpen(false)}
        testID="time-zone-picker"
      />
    </View>
  );
}
