import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {type Day, dayOf, monthNames, monthOf, yearOf} from '@/i18n/days';
import {hp, normalize, wp} from '@/utils/sizing';

import {Wheel, WHEEL_HEIGHT} from './Wheel';

const count = (from: number, to: number) =>
  Array.from({length: to - from + 1}, (_, index) => String(from + index));

type WheelsProps = {
  /** Where the wheels stand at first. */
  day: Day;
  firstYear: number;
  lastYear: number;
  onPick: (day: Day) => void;
};

type DaySheetProps = WheelsProps & {isOpen: boolean; title: string; onClose: () => void};

/** Three wheels for a day that lies years away; for one that is near take `DayPicker`. */
export function DaySheet({isOpen, title, onClose, ...wheels}: DaySheetProps) {
  return (
    <Sheet
      isOpen={isOpen}
      title={title}
      // Below the content: there a finger turns the wheels and does not pull the sheet.
      footer={<Wheels {...wheels} />}
      onClose={onClose}
    />
  );
}

function Wheels({day, firstYear, lastYear, onPick}: WheelsProps) {
  const text = useText();
  const insets = useSafeAreaInsets();
  const [standing, setStanding] = useState(() => ({
    year: Math.min(Math.max(yearOf(day), firstYear), lastYear),
    month: monthOf(day),
    date: Number(day.slice(8)),
  }));
  // A press on the button counts what is in the middle, even while a wheel still turns.
  const latest = useRef(standing);
  const daysIn = ({year, month}: typeof standing) => new Date(year, month, 0).getDate();
  const turn = (part: Partial<typeof standing>, isAtRest: boolean) => {
    const next = {...latest.current, ...part};
    latest.current = {...next, date: Math.min(next.date, daysIn(next))};
    if (isAtRest) {
      setStanding(latest.current);
    }
  };

  return (
    <View style={[styles.content, {paddingBottom: insets.bottom + hp(16)}]}>
      <View style={styles.wheels}>
        <View style={styles.middle} />
        <Wheel
          label={text('birth_day', 'Day')}
          rows={count(1, daysIn(standing))}
          index={standing.date - 1}
          onTurn={(index, isAtRest) => turn({date: index + 1}, isAtRest)}
        />
        <Wheel
          label={text('month', 'Month')}
          rows={monthNames()}
          index={standing.month - 1}
          onTurn={(index, isAtRest) => turn({month: index + 1}, isAtRest)}
        />
        <Wheel
          label={text('year', 'Year')}
          rows={count(firstYear, lastYear)}
          index={standing.year - firstYear}
          onTurn={(index, isAtRest) => turn({year: firstYear + index}, isAtRest)}
        />
      </View>
      <ButtonV2
        onPress={() => {
          haptic('impactLight');
          const {year, month, date} = latest.current;
          onPick(dayOf(year, month, date));
        }}>
        {text('done', 'Done')}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {gap: hp(16), paddingHorizontal: wp(24)},
  wheels: {flexDirection: 'row', height: WHEEL_HEIGHT},
  middle: {
    position: 'absolute',
    start: 0,
    end: 0,
    top: (WHEEL_HEIGHT / 5) * 2,
    height: WHEEL_HEIGHT / 5,
    borderRadius: normalize(12),
    backgroundColor: colors.background,
  },
});
