import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {ALERT, colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

/** The time that is left. Only this is drawn again every second. */
export function TimerText() {
  const text = useText();
  const time = useAppSelector(state => state.treasure.remainingTime);
  return time ? (
    <View
      role="timer"
      aria-label={`${text('treasure_time_left', 'Time left')} ${time}`}
      style={styles.pill}>
      <Icon name="time" size={wp(14)} color={colors.treasureFlotingButton} />
      <CustomText type="P3_BOLD" color={colors.treasureFlotingButton} style={styles.digits}>
        {time}
      </CustomText>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(4),
    minWidth: wp(68),
    paddingHorizontal: wp(8),
    paddingVertical: wp(3),
    borderRadius: wp(14),
    backgroundColor: ALERT,
  },
  digits: {fontVariant: ['tabular-nums']},
});
