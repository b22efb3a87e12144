import {Pressable, StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {ChipPill} from '@/components/chips/ChipPill';
import {ChipRow} from '@/components/chips/ChipRow';
import {CounterRow} from '@/components/CounterRow';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {Occupancy} from '@/records/hotel';
import {wp} from '@/utils/sizing';

import {
  addAge,
  addChild,
  changeAdults,
  CHILD_AGES,
  lacksAge,
  MAX_ADULTS,
  MAX_CHILDREN,
  removeChild,
  removeRoom,
} from './occupancy';

type Props = {
  room: Occupancy;
  at: number;
  rooms: Occupancy[];
  onChange: (rooms: Occupancy[]) => void;
};

/** The adults and children of one room. */
export function RoomCard({room, at, rooms, onChange}: Props) {
  const text = useText();
  const {numOfAdults, numOfChildren, childAges} = room;
  const ageOf = (age: number) =>
    age === 0
      ? text('hotel_age_baby', 'Under 1')
      : text('hotel_age', 'Age [AGE]').replace('[AGE]', String(age));
  const press = (changed: () => void) => () => {
    haptic('impactLight');
    changed();
  };

  return (
    <Card>
      {rooms.length > 1 && (
        <View style={styles.row}>
          <CustomText type="H4" accessibilityRole="header" style={styles.fill}>
            {`${text('room', 'Room')} ${at + 1}`}
          </CustomText>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`${text('DELETE', 'Delete')}: ${text('room', 'Room')} ${at + 1}`}
            hitSlop={12}
            onPress={press(() => onChange(removeRoom(rooms, at)))}>
            <CustomText type="P2" color="#FF4443">
              {text('DELETE', 'Delete')}
            </CustomText>
          </Pressable>
        </View>
      )}
      <CounterRow
        height={wp(24)}
        title={text('adult', 'Adult')}
        description={text('hotel_adult_age', '18 years and older')}
        count={numOfAdults}
        onLess={numOfAdults > 1 ? press(() => onChange(changeAdults(rooms, at, -1))) : undefined}
        onMore={
          numOfAdults < MAX_ADULTS ? press(() => onChange(changeAdults(rooms, at, 1))) : undefined
        }
      />
      <CounterRow
        height={wp(16)}
        title={text('children', 'Children')}
        description={text('hotel_child_age', '0-17 years')}
        count={numOfChildren}
        onLess={numOfChildren > 0 ? press(() => onChange(removeChild(rooms, at))) : undefined}
        onMore={
          numOfChildren < MAX_CHILDREN ? press(() => onChange(addChild(rooms, at))) : undefined
        }
      />
      {childAges.length > 0 && (
        <ChipRow isInCard>
          {childAges.map((age, child) => (
            <View key={child} style={styles.age}>
              <CustomText type="P3_BOLD">{ageOf(age)}</CustomText>
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={`${text('DELETE', 'Delete')}: ${ageOf(age)}`}
                testID={`${age}_close_button`}
                hitSlop={10}
                onPress={press(() => onChange(removeChild(rooms, at, child)))}>
                <Icon name="close-circle-fill" size={16} color={colors.black} />
              </Pressable>
            </View>
          ))}
        </ChipRow>
      )}
      {lacksAge(room) && (
        <View style={styles.ages}>
          <CustomText type="P2_BOLD" color={colors.TextSelected}>
            {text('hotel_child_how_old', 'How old is the child on the day of arrival?')}
          </CustomText>
          <ChipRow wraps accessibilityRole="radiogroup">
            {CHILD_AGES.map(age => (
              <ChipPill
                key={age}
                accessibilityRole="radio"
                label={age === 0 ? ageOf(age) : String(age)}
                onPress={press(() => onChange(addAge(rooms, at, age)))}
                style={styles.choice}
              />
            ))}
          </ChipRow>
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  fill: {flex: 1},
  age: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(6),
    paddingVertical: wp(6),
    paddingHorizontal: wp(12),
    borderRadius: 100,
    backgroundColor: colors.background,
  },
  ages: {gap: 8},
  choice: {minWidth: wp(44)},
});
