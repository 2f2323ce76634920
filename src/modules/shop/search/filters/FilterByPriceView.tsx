/*
 * Lets the user set a lowest and a highest price with a slider or by typing. Both ways write to
 * one local range, which starts from the stored filters and goes back to the store only on
 * confirming. While a field is being edited, its raw text is kept beside the range, since the
 * parsed number can't reproduce what was typed. The slider, the error marks and the Confirm button
 * are all derived from these two.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { parseAmount } from '@/core/money';
import { toLatinDigits } from '@/core/numbers';
import { useTranslation } from '@/i18n/useTranslation';
import { FloatingInput, ModalHeader, RangeSlider, SheetScreen, useCloseScreen } from '@/modules/common';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShopSearchFilterStore } from '../ShopSearchFilterStore';
import { FilterFooter } from './FilterFooter';
import { fromFilters, isReversed, makeRoom, priceScale, toFilters, type PriceRange } from './priceRange';

type End = keyof PriceRange;

/** Restricts the search to a range of prices. Nothing changes until it is confirmed. */
export default function FilterByPriceView() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const close = useCloseScreen();
  // Read once, when the sheet opens. It doesn't subscribe, so a later change in the store can't
  // overwrite what the user is entering.
  const [range, setRange] = useState(() => fromFilters(ShopSearchFilterStore.getState().filters));
  /** Shown as typed until the field is left: "12," would otherwise turn into "12" at once. */
  const [typed, setTyped] = useState<{ end: End; text: string }>();

  const labels = { low: t('Shop:filterModal.minPrice'), high: t('Shop:filterModal.maxPrice') };
  const low = range.low || priceScale.min;
  // Keeps the slider's ends in order while a field is half typed. With 80 as the lowest and 50 as
  // the highest price the slider gets 80 and 80, while the range keeps the 50 for isReversed to
  // judge.
  const high = Math.max(low, range.high || priceScale.max);
  // Text that gives no amount, such as "1,00,0", is unclear. An empty field isn't: it just sets no
  // limit.
  const unclearEnd = typed?.text && range[typed.end] === undefined ? typed.end : undefined;

  function slide([newLow, newHigh]: readonly [number, number]) {
    // Otherwise the typed text would go on hiding the value that the slider has just set.
    setTyped(undefined);
    setRange({ low: newLow, high: newHigh });
  }

  function type(end: End, input: string) {
    // The field shows a "$" that isn't part of the text, so it comes back with the input and is
    // removed here, along with anything else but digits and separators.
    const text = toLatinDigits(input).replace(/[^\d.,]/g, '');
    setTyped({ end, text });
    // An unclear amount clears this end instead of keeping the previous number, which would no
    // longer match the text. The other end is left alone.
    setRange((others) => ({ ...others, [end]: parseAmount(text) ?? undefined }));
  }

  // From here on the field shows the number from the range, so "12," becomes "12". makeRoom is
  // told which end was just edited, and works on the newest range because the last keystroke may
  // not have been rendered yet.
  function leaveField(end: End) {
    setTyped(undefined);
    setRange((newest) => makeRoom(newest, end));
  }

  // Empties only the local range. The search keeps its prices until this is confirmed as well.
  function reset() {
    setTyped(undefined);
    setRange({});
  }

  function confirm() {
    const { filters, setFilters } = ShopSearchFilterStore.getState();
    // The filters are read again at this moment and spread first, so the chosen retailers survive
    // and only what toFilters returns is replaced.
    setFilters({ ...filters, ...toFilters(range) });
    close();
  }

  // Only the end being typed in shows raw text. An empty text gets no "$", so that the placeholder
  // with the end of the scale can appear.
  const renderField = (end: End, placeholder: number) => {
    const text = typed?.end === end ? typed.text : String(range[end] ?? '');
    return (
      <View style={styles.field}>
        <FloatingInput
          label={labels[end]}
          value={text && `$${text}`}
          placeholder={`$${placeholder}`}
          keyboardType="decimal-pad"
          isInvalid={isReversed(range) || end === unclearEnd}
          onChange={(input) => type(end, input)}
          onBlur={() => leaveField(end)}
        />
      </View>
    );
  };

  return (
    <SheetScreen
      label={t('Shop:filterModal.priceRange')}
      footer={<FilterFooter onReset={reset} onConfirm={confirm} canConfirm={!isReversed(range) && !unclearEnd} />}
    >
      <ModalHeader
        title="Shop:filterModal.priceRange"
        closeButtonType="close"
        isDragHandleVisible={false}
        onPress={close}
        headerStyles={styles.header}
      />
      <View style={styles.content}>
        <RangeSlider {...priceScale} value={[low, high]} onChange={slide} labels={labels} />
        <View style={styles.fields}>
          {renderField('low', priceScale.min)}
          <Text style={styles.to}>{t('Shop:filterModal.to')}</Text>
          {renderField('high', priceScale.max)}
        </View>
      </View>
    </SheetScreen>
  );
}

const themedStyles = ThemedStyleSheet.create({
  header: { paddingTop: 0, borderBottomWidth: 0 },
  content: { gap: Spacing.L, padding: Spacing.MD },
  fields: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMD },
  field: { flex: 1 },
  to: ThemedFonts.P2,
});
