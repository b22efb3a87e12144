import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {formatDateTime} from '@/i18n/dates';
import {type Day, today} from '@/i18n/days';

import {type DayPlace, type DayRange, placeOf, tapDay} from './dayRange';
import {MonthList} from './MonthList';

type Props = {
  range: DayRange;
  onChange: (range: DayRange, tapped: Day) => void;
  /** One day instead of a range: it is the start, and the end stays empty. */
  isSingle?: boolean;
  /** The first and the last day that can be chosen. Today, and as many months as are shown, unless given. */
  first?: Day;
  last?: Day;
  months?: number;
  /** Of the chosen days, and of the days between them. */
  accent?: string;
  band?: string;
};

/** Months in which one day or a range is chosen. It fills its parent, as every list does. */
export function DayPicker({
  range,
  onChange,
  isSingle = false,
  first = today(),
  last,
  months = 13,
  accent = colors.primary,
  band = colors.background,
}: Props) {
  const choose = (day: Day) => {
    haptic();
    onChange(isSingle ? {start: day, end: null} : tapDay(range, day), day);
  };
  return (
    <MonthList
      from={first}
      months={months}
      opensAt={range.start}
      renderDay={day => (
        <DayCell
          day={day}
          place={placeOf(range, day)}
          isOut={day < first || (last !== undefined && day > last)}
          accent={accent}
          band={band}
          onPress={choose}
        />
      )}
    />
  );
}

type CellProps = {
  day: Day;
  place: DayPlace;
  isOut: boolean;
  accent: string;
  band: string;
  onPress: (day: Day) => void;
};

function DayCell({day, place, isOut, accent, band, onPress}: CellProps) {
  const isEnd = place !== null && place !== 'between';
  const ink = isEnd ? colors.white : day === today() ? accent : colors.black;
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={formatDateTime(day)}
      aria-checked={place === 'between' ? 'mixed' : isEnd}
      disabled={isOut}
      onPress={() => onPress(day)}
      style={styles.cell}>
      {place && place !== 'only' && (
        <View style={[styles.band, bandStyles[place], {backgroundColor: band}]} />
      )}
      <View style={[styles.day, isEnd && {backgroundColor: accent}]}>
        <CustomText type="P1_MEDIUM" color={isOut ? colors.secondary.extraLight : ink}>
          {Number(day.slice(8))}
        </CustomText>
      </View>
    </Pressable>
  );
}

const SIZE = 40;

const styles = StyleSheet.create({
  cell: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  band: {position: 'absolute', top: 3, bottom: 3, start: 0, end: 0},
  day: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
  },
});

/** The band begins and ends in the middle of the chosen days. */
const bandStyles = StyleSheet.create({
  first: {start: '50%'},
  last: {end: '50%'},
  between: {},
});
