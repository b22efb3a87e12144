import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {IconBadge} from '@/components/OptionRow';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {PassengerEntry} from '@/records/flight';
import {wp} from '@/utils/sizing';

type Props = {entry: PassengerEntry; isFirst: boolean; onPress: (entry: PassengerEntry) => void};

/** A passenger with their name, or the age that their ticket is for. */
export function PassengerRow({entry, isFirst, onPress}: Props) {
  const text = useText();
  const {type, label, subtitle, isCompleted} = entry;
  const ages = {
    adult: text('flights_12_years_and_older', '12 years and older'),
    child: text('flights_2_11_years_old', '2-11 years old'),
    infant: text('flights_0_2_years_old_on_lap', '0-2 years old, on lap'),
  };
  const title = label || text('flights_passenger', 'Passenger');
  const detail = isCompleted
    ? subtitle || text('flights_add_the_passenger', 'Add the Passenger...')
    : ages[type];
  const state = isCompleted
    ? text('complete', 'Complete')
    : text('flights_not_completed', 'Not Completed');

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[title, detail, state].join(', ')}
      onPress={() => {
        haptic('impactLight');
        onPress(entry);
      }}
      style={({pressed}) => [styles.row, !isFirst && styles.separated, pressed && styles.pressed]}>
      <IconBadge name="user-line" />
      <View style={styles.words}>
        <CustomText type="P1_MEDIUM" line={1} color={colors.TextSelected}>
          {title}
        </CustomText>
        <CustomText type="P2" line={2} color={colors.TextUnselected}>
          {detail}
        </CustomText>
      </View>
      {isCompleted ? (
        <View style={styles.pill}>
          <Icon name="check-line" size={wp(14)} color={colors.white} />
          <CustomText type="P3_BOLD" color={colors.white}>
            {state}
          </CustomText>
          <Icon name="pencil-line" size={wp(14)} color={colors.white} />
        </View>
      ) : (
        <>
          <CustomText type="P3" color={colors.TextUnselected}>
            {state}
          </CustomText>
          <Icon
            name={isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line'}
            size={wp(20)}
            color={colors.graphic}
          />
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12), minHeight: wp(48)},
  separated: {paddingTop: 12, borderTopWidth: 1, borderTopColor: colors.background},
  pressed: {opacity: 0.6},
  words: {flex: 1, gap: 2},
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(4),
    paddingVertical: wp(6),
    paddingHorizontal: wp(10),
    borderRadius: 100,
    backgroundColor: colors.primary,
  },
});
