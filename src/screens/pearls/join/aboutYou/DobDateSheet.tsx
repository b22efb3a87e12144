import {type Ref, useImperativeHandle, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {Calendar, CALENDAR_HEIGHT} from '@/components/calendar/Calendar';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {SectionCard} from '@/components/SectionCard';
import {Sheet} from '@/components/Sheet';
import {typography} from '@/components/theme';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {formatDateTime} from '@/i18n/dates';
import {type Day, dayOf, monthNames, monthOf, shiftMonth, today, yearOf} from '@/i18n/days';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {hp, wp} from '@/utils/sizing';

import {YearGrid} from './YearGrid';

const EARLIEST = dayOf(1920, 1, 1);
const OPENING = dayOf(1995, 1, 1);
const MONTH_ROW = hp(48);

export const formatDisplayDate = (day: Day) => formatDateTime(day);

export type DobDateSheetHandle = {open: () => void; close: () => void};

type Props = {ref: Ref<DobDateSheetHandle>; value: Day | null; onConfirm: (day: Day) => void};

export function DobDateSheet({ref, value, onConfirm}: Props) {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  const [last] = useState(today);
  const [isOpen, setOpen] = useState(false);
  const [picked, setPicked] = useState(value);
  const [month, setMonth] = useState(OPENING);
  const [isGridOpen, setGridOpen] = useState(false);

  const close = () => setOpen(false);
  const open = () => {
    setPicked(value);
    setMonth(value ?? OPENING);
    setGridOpen(false);
    setOpen(true);
  };
  useImperativeHandle(ref, () => ({open, close}));

  const isOffered = (first: Day) => first >= EARLIEST && first <= last;
  const show = (first: Day) => setMonth(first > last ? last : first < EARLIEST ? EARLIEST : first);
  const withTap = (action: () => void) => {
    haptic('impactLight');
    action();
  };
  const arrow = (months: 1 | -1, label: string) => (
    <CircleButtonV2
      variant="transparent"
      iconName={months > 0 === isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line'}
      accessibilityLabel={label}
      disabled={!isOffered(shiftMonth(month, months))}
      onPress={() => {
        show(shiftMonth(month, months));
        setPicked(null);
      }}
    />
  );
  const title = text('date_of_birth', 'Date of birth');

  return (
    <Sheet isOpen={isOpen} label={title} onClose={close}>
      <SectionCard
        showClose
        title={title}
        titleStyle={typography.H4}
        onCloseClicked={() => withTap(close)}
        style={[styles.card, {paddingBottom: bottom + hp(8)}]}>
        <Pressable
          accessibilityRole="button"
          aria-expanded={isGridOpen}
          onPress={() => (isGridOpen ? setGridOpen(false) : withTap(() => setGridOpen(true)))}
          style={styles.year}>
          <CustomText type="P1_BOLD">{yearOf(month)}</CustomText>
          <View style={isGridOpen && styles.turned}>
            <Icon name="arrow-drop-down" />
          </View>
        </Pressable>
        <View style={styles.choice}>
          {isGridOpen ? (
            <YearGrid
              first={yearOf(EARLIEST)}
              last={yearOf(last)}
              chosen={yearOf(month)}
              onPick={year =>
                withTap(() => {
                  show(dayOf(year, monthOf(month), 1));
                  setGridOpen(false);
                })
              }
            />
          ) : (
            <>
              <View style={styles.monthRow}>
                {arrow(-1, text('pearls_previous_month', 'Previous month'))}
                <CustomText type="P1_BOLD">{monthNames()[monthOf(month) - 1]}</CustomText>
                {arrow(1, text('pearls_next_month', 'Next month'))}
              </View>
              <Calendar
                month={month}
                first={EARLIEST}
                last={last}
                picked={picked}
                accent={pearlsTheme.brand}
                color={pearlsTheme.text}
                onPick={day => withTap(() => setPicked(day))}
                onSwipe={months => show(shiftMonth(month, months))}
              />
            </>
          )}
        </View>
        <ButtonV2
          disabled={!picked}
          onPress={() =>
            picked &&
            withTap(() => {
              onConfirm(picked);
              close();
            })
          }>
          {picked
            ? `${text('pearls_select_day', 'Select')} ${formatDisplayDate(picked)}`
            : text('pearls_select_date', 'Select date')}
        </ButtonV2>
      </SectionCard>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  card: {paddingTop: 0},
  year: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    height: hp(36),
    paddingStart: wp(16),
    paddingEnd: wp(8),
    borderRadius: hp(18),
    backgroundColor: pearlsTheme.surface_secondary,
  },
  turned: {transform: [{rotate: '180deg'}]},
  choice: {height: MONTH_ROW + CALENDAR_HEIGHT, marginVertical: hp(8)},
  monthRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: MONTH_ROW,
  },
});
