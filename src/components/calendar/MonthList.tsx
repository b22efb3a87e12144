import {type ReactNode, use} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {List} from '@/components/List';
import {SheetList} from '@/components/sheet/SheetList';
import {SheetScrollContext} from '@/components/sheet/SheetScroll';
import {colors} from '@/constants/palette';
import {
  type Day,
  monthNames,
  monthOf,
  shiftMonth,
  weekdayNames,
  weeksOf,
  yearOf,
} from '@/i18n/days';

const ROW = 46;
const HEADING = 44;
const WEEKDAYS = 24;
const GAP = 12;

type Props = {
  /** Any day of the first month. */
  from: Day;
  months: number;
  /** The list opens at this day's month. */
  opensAt?: Day | null;
  /** A day fills its cell, so that a range has no gaps. */
  renderDay: (day: Day) => ReactNode;
};

/** Months below one another. It fills its parent, as every list does. */
export function MonthList({from, months, opensAt, renderDay}: Props) {
  const data = Array.from({length: months}, (_, index) => shiftMonth(from, index));
  const Rows = use(SheetScrollContext) ? SheetList : List;
  const opened = opensAt ? data.indexOf(shiftMonth(opensAt, 0)) : 0;
  return (
    <Rows
      data={data}
      keyExtractor={month => month}
      initialScrollIndex={Math.max(opened, 0)}
      getItemSize={month => HEADING + WEEKDAYS + weeksOf(month).length * ROW + GAP}
      contentContainerStyle={styles.list}
      renderItem={({item: month}) => (
        <View style={styles.month}>
          <View style={styles.heading}>
            <CustomText accessibilityRole="header" type="H4">
              {monthNames()[monthOf(month) - 1]}
            </CustomText>
            <CustomText type="H5">{yearOf(month)}</CustomText>
          </View>
          <View aria-hidden style={[styles.week, styles.weekdays]}>
            {weekdayNames().map(name => (
              <CustomText
                key={name}
                type="P3"
                line={1}
                color={colors.secondary.light}
                textAlign="center"
                style={styles.cell}>
                {name}
              </CustomText>
            ))}
          </View>
          {weeksOf(month).map((week, row) => (
            <View key={row} style={styles.week}>
              {week.map((day, column) => (
                <View key={column} style={styles.cell}>
                  {day && renderDay(day)}
                </View>
              ))}
            </View>
          ))}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: {paddingHorizontal: 16},
  month: {paddingBottom: GAP},
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: HEADING,
  },
  week: {flexDirection: 'row', height: ROW},
  weekdays: {height: WEEKDAYS},
  cell: {flex: 1},
});
