import {Pressable, StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {formatDateTime} from '@/i18n/dates';
import {type Day, today, weekdayNames, weeksOf} from '@/i18n/days';
import {hp} from '@/utils/sizing';

type Props = {
  /** Any day of the month to show. */
  month: Day;
  first: Day;
  last: Day;
  picked: Day | null;
  /** Of the picked day and of today's number. */
  accent?: string;
  color?: string;
  onPick: (day: Day) => void;
  /** 1 asks for the next month, -1 for the one before. */
  onSwipe?: (months: 1 | -1) => void;
};

const SWIPE = 40;

/** The days of one month, without a heading. Its height is the same for every month. */
export function Calendar(props: Props) {
  const {month, first, last, picked, accent = colors.primary, color = colors.black} = props;
  const swipe = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-15, 15])
    .failOffsetY([-15, 15])
    .onEnd(({translationX}) => {
      if (Math.abs(translationX) > SWIPE) {
        props.onSwipe?.(translationX < 0 === isRTL() ? -1 : 1);
      }
    });

  const renderDay = (day: Day) => {
    const isOut = day < first || day > last;
    const ink = day === picked ? colors.white : day === today() ? accent : color;
    return (
      <Pressable
        accessibilityRole="radio"
        accessibilityLabel={formatDateTime(day)}
        aria-checked={day === picked}
        disabled={isOut}
        onPress={() => props.onPick(day)}
        style={[styles.day, day === picked && {backgroundColor: accent}]}>
        <CustomText type="P1_MEDIUM" color={isOut ? colors.secondary.extraLight : ink}>
          {Number(day.slice(8))}
        </CustomText>
      </Pressable>
    );
  };

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={styles.month}>
        <View aria-hidden style={styles.week}>
          {weekdayNames().map(name => (
            <View key={name} style={styles.cell}>
              <CustomText type="P3" line={1} color={colors.secondary.light}>
                {name}
              </CustomText>
            </View>
          ))}
        </View>
        {weeksOf(month).map((week, row) => (
          <View key={row} style={styles.week}>
            {week.map((day, column) => (
              <View key={day ?? column} style={styles.cell}>
                {day && renderDay(day)}
              </View>
            ))}
          </View>
        ))}
      </View>
    </GestureDetector>
  );
}

const ROW = hp(42);
/** The names of the days, and six weeks. */
export const CALENDAR_HEIGHT = 7 * ROW;

const styles = StyleSheet.create({
  month: {height: CALENDAR_HEIGHT},
  week: {flexDirection: 'row', height: ROW},
  cell: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  day: {
    alignItems: 'center',
    justifyContent: 'center',
    width: ROW - 2,
    height: ROW - 2,
    borderRadius: ROW,
  },
});
