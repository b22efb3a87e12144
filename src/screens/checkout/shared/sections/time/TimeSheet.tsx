import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {DeliveryDay, DeliveryTime} from '@/records/routes/deliveryTimes';
import {SCREEN_HEIGHT, wp} from '@/utils/sizing';

import {DayCalendar, DaySwitcher} from './DayPickers';

type Props = {
  isOpen: boolean;
  days: DeliveryDay[];
  isCalendar: boolean;
  chosen: {date: string; slot: string} | null;
  onChoose: (day: DeliveryDay, time: DeliveryTime) => void;
  onClose: () => void;
};

export function TimeSheet({isOpen, days, isCalendar, chosen, onChoose, onClose}: Props) {
  const text = useText();
  const [turnedTo, turnTo] = useState<string>();
  const day = days.find(({date}) => date === (turnedTo ?? chosen?.date)) ?? days[0];
  if (!day) {
    return null;
  }
  const DayPicker = isCalendar ? DayCalendar : DaySwitcher;
  const title = text('Choose_Delivery_Time');
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      onClosed={() => turnTo(undefined)}
      title={title}
      height={SCREEN_HEIGHT - 155}
      scrolls
      header={
        <View style={styles.days}>
          <DayPicker dates={days.map(({date}) => date)} shown={day.date} onShow={turnTo} />
        </View>
      }>
      <View style={styles.grid}>
        {day.times.map(time => (
          <RenderScheduleTime
            key={time.timeToSend}
            item={time}
            isChosen={time.timeToSend === chosen?.slot && (!isCalendar || day.date === chosen.date)}
            onPress={() => onChoose(day, time)}
          />
        ))}
      </View>
    </Sheet>
  );
}

type SlotProps = {item: DeliveryTime; isChosen: boolean; onPress: () => void};

function RenderScheduleTime({item, isChosen, onPress}: SlotProps) {
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.slot, isChosen && styles.chosen]}>
      <CustomText
        type="P2_MEDIUM"
        textAlign="center"
        color={isChosen ? colors.white : colors.TextSelected}>
        {item.timeToView}
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  days: {paddingHorizontal: wp(16), paddingBottom: 12},
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingBottom: 20,
  },
  slot: {
    width: '47%',
    paddingVertical: 14,
    paddingHorizontal: 4,
    borderRadius: 16,
    backgroundColor: colors.background,
  },
  chosen: {backgroundColor: colors.TextUnselected},
});
