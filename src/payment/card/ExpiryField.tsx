import {useState} from 'react';
import {Pressable, type ScrollView, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {PickerInput} from '@/components/form/PickerInput';
import {Sheet} from '@/components/Sheet';
import {SheetPane} from '@/components/sheet/SheetPane';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';

import type {Expiry} from './cardEntry';

const YEARS = 200;
/** No card is valid for longer. The Tab key passes over the rest, on its way to the button behind them. */
const LIKELY_YEARS = 20;
const ROW_HEIGHT = 44;
const twoDigits = (value: number) => String(value % 100).padStart(2, '0');
const MONTHS = Array.from({length: 12}, (_, index) => twoDigits(index + 1));

type Props = {
  expiry?: Expiry;
  /** False keeps the picker open. */
  onPick: (expiry: Expiry) => boolean;
};

/** Looks like the fields beside it, and opens a picker in place of the keyboard. */
export function ExpiryField({expiry, onPick}: Props) {
  const text = useText();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const label = text('Expiry_Date_for_card_dibsy', 'Expiry Date');
  const value = expiry ? `${expiry.month}/${expiry.year}` : '';
  return (
    <>
      <PickerInput
        label={label}
        value={value}
        outline={isOpen ? 'active' : 'idle'}
        onPress={() => setOpen(true)}
      />
      <Sheet isOpen={isOpen} onClose={close} title={label}>
        <SheetBody>
          <ExpiryPicker expiry={expiry} onConfirm={picked => onPick(picked) && close()} />
        </SheetBody>
      </Sheet>
    </>
  );
}

function ExpiryPicker({expiry, onConfirm}: {expiry?: Expiry; onConfirm: (expiry: Expiry) => void}) {
  const text = useText();
  const [today] = useState(() => new Date());
  const years = Array.from({length: YEARS}, (_, index) => String(today.getFullYear() + index));
  const [month, setMonth] = useState(expiry?.month ?? twoDigits(today.getMonth() + 1));
  const [year, setYear] = useState(
    years.find(one => expiry && one.endsWith(expiry.year)) ?? String(today.getFullYear()),
  );
  return (
    <>
      <View style={styles.columns}>
        <Column
          title={text('card_month', 'Month')}
          values={MONTHS}
          value={month}
          onPick={setMonth}
        />
        <Column title={text('card_year', 'Year')} values={years} value={year} onPick={setYear} />
      </View>
      <ButtonV2 onPress={() => onConfirm({month, year: year.slice(-2)})}>
        {text('Confirm_in_card_expiry_date_selection', 'Confirm')}
      </ButtonV2>
    </>
  );
}

type ColumnProps = {title: string; values: string[]; value: string; onPick: (one: string) => void};

function Column({title, values, value, onPick}: ColumnProps) {
  const [showFirstChoice] = useState(() => {
    const y = Math.max(0, values.indexOf(value) - 2) * ROW_HEIGHT;
    return (view: ScrollView | null) => view?.scrollTo({y, animated: false});
  });
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={title} style={styles.column}>
      <CustomText type="P3" textAlign="center" color={colors.TextUnselected}>
        {title}
      </CustomText>
      <SheetPane ref={showFirstChoice} style={styles.rows}>
        {values.map((one, index) => (
          <Pressable
            key={one}
            tabIndex={index < LIKELY_YEARS ? 0 : -1}
            accessibilityRole="radio"
            aria-checked={one === value}
            onPress={() => {
              haptic('impactMedium');
              onPick(one);
            }}
            style={[styles.row, one === value && styles.chosen]}>
            <CustomText type="P1_MEDIUM" color={one === value ? colors.white : colors.TextSelected}>
              {one}
            </CustomText>
          </Pressable>
        ))}
      </SheetPane>
    </View>
  );
}

const styles = StyleSheet.create({
  columns: {flexDirection: 'row', gap: 12},
  column: {flex: 1, gap: 8},
  rows: {height: ROW_HEIGHT * 5.5, borderRadius: 22, backgroundColor: colors.background},
  row: {height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center', borderRadius: 22},
  chosen: {backgroundColor: colors.primary},
});
