import {Pressable, StyleSheet, View} from 'react-native';

import {ChipRow} from '@/components/chips/ChipRow';
import {CustomText} from '@/components/CustomText';
import {IconBadge} from '@/components/OptionRow';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {dayText} from '@/i18n/days';

/** "Monday Mar 02, 2026" */
export const WHOLE_DAY = 'dddd MMM DD, YYYY';

type Props = {dates: string[]; shown: string; onShow: (date: string) => void};

/** One day at a time, between two arrows. */
export function DaySwitcher({dates, shown, onShow}: Props) {
  const text = useText();
  const index = dates.indexOf(shown);
  const arrow = (date: string | undefined, label: string, pointsLeft: boolean) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={!date}
      onPress={() => date && onShow(date)}
      style={!date && styles.off}>
      <IconBadge name={pointsLeft ? 'arrow-left-s' : 'arrow-right-s'} />
    </Pressable>
  );
  return (
    <View style={styles.switcher}>
      {arrow(dates[index - 1], text('checkout_previous_day', 'Previous day'), !isRTL())}
      <CustomText type="P1_SB" aria-live="polite">
        {dayText(shown, WHOLE_DAY)}
      </CustomText>
      {arrow(dates[index + 1], text('checkout_next_day', 'Next day'), isRTL())}
    </View>
  );
}

/** All offered days as leaves of a calendar. */
export function DayCalendar({dates, shown, onShow}: Props) {
  return (
    <ChipRow isInCard>
      {dates.map(date => {
        const isShown = date === shown;
        const faint = isShown ? colors.white : colors.TextUnselected;
        return (
          <Pressable
            key={date}
            accessibilityRole="radio"
            accessibilityLabel={dayText(date, WHOLE_DAY)}
            aria-checked={isShown}
            onPress={() => onShow(date)}
            style={[styles.leaf, isShown && styles.shownLeaf]}>
            <CustomText type="P3" color={faint}>
              {dayText(date, 'ddd')}
            </CustomText>
            <CustomText type="H4" color={isShown ? colors.white : colors.black}>
              {dayText(date, 'DD')}
            </CustomText>
            <CustomText type="P3" color={faint}>
              {dayText(date, 'MMM')}
            </CustomText>
          </Pressable>
        );
      })}
    </ChipRow>
  );
}

const styles = StyleSheet.create({
  switcher: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  off: {opacity: 0.35},
  leaf: {
    alignItems: 'center',
    minWidth: 60,
    padding: 10,
    borderRadius: 16,
    backgroundColor: colors.background,
  },
  shownLeaf: {backgroundColor: colors.primary},
});
