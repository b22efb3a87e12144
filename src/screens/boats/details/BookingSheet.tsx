import {useNavigation} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {Calendar} from '@/components/calendar/Calendar';
import {ChipPill} from '@/components/chips/ChipPill';
import {ChoiceRow} from '@/components/ChoiceRow';
import {CustomText} from '@/components/CustomText';
import {useSnackbar} from '@/components/feedback';
import {OptionRow} from '@/components/OptionRow';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useLoad} from '@/hooks/useLoad';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {listed} from '@/i18n/bidi';
import {formatDateTime} from '@/i18n/dates';
import {addDays, type Day, shiftMonth, today} from '@/i18n/days';
import {countOf} from '@/i18n/timeUnits';
import type {BoatPackage} from '@/records/boat';
import {boolean, isRecord} from '@/records/shape';
import {recordFlowStep} from '@/store/app/recordFlowStep';
import {getBoatsAvailability, getBoatsPricing} from '@/store/boats/boatRequests';
import {type SelectedBoat, selectBoatsState, setSelectedPackage} from '@/store/boats/boatsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {formatDisplayDate} from './formatDisplayDate';

type Props = {
  boat: SelectedBoat;
  /** In place of those that all boats share. */
  ownPackages?: BoatPackage[];
  isOpen: boolean;
  onClose: () => void;
};

/** Boats are booked at most so many days ahead. */
const AHEAD = 180;

/** Day, time and package, and the price that the back end names for them. */
export function BookingSheet({boat, ownPackages, isOpen, onClose}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const {openSnackbar, closeSnackbar} = useSnackbar();
  const {send, isBusy} = useSend();
  const {price_categories} = useAppSelector(selectBoatsState);
  const packages = ownPackages?.length ? ownPackages : price_categories;
  const {availability = []} = boat;
  const [day, setDay] = useState<Day | null>(addDays(today(), 1));
  const [time, setTime] = useState<string | null>(null);
  const [chosen, setChosen] = useState<BoatPackage | null>(null);
  const [isChoosingTime, setChoosingTime] = useState(false);
  const openedAt = useRef<number | null>(null);
  const hasProgressed = useRef(false);

  useEffect(() => {
    if (isOpen) {
      openedAt.current = Date.now();
      hasProgressed.current = false;
    }
  }, [isOpen]);

  const {slug} = boat;
  const times = useLoad(
    async signal =>
      isOpen &&
      day !== null &&
      dispatch(getBoatsAvailability({slug, date: day}, {signal})).unwrap(),
    [isOpen, day, slug],
  );

  // A time that this day does not have is none.
  const isFree = availability.some(({value}) => value === time);
  const trip = day && time && isFree && chosen ? {day, time, chosen} : null;

  function openTimes() {
    setTime(isFree ? time : (availability[0]?.value ?? null));
    haptic('impactLight');
    setChoosingTime(true);
    dispatch(recordFlowStep('clicked Time', {'Screen Name': 'Boats booking modal'}));
  }

  // A price counts only for what the open sheet shows.
  const pricing = useRef<{abort: () => void}>(undefined);
  useEffect(() => () => pricing.current?.abort(), [isOpen, slug, day, time, chosen]);

  function proceed() {
    haptic('impactLight');
    if (!trip) {
      return;
    }
    const {day: date, time: start, chosen: selectedCategory} = trip;
    const body = {slug, date, time: start, price_category_id: selectedCategory.id};
    void send({
      request() {
        const asked = dispatch(getBoatsPricing(body));
        pricing.current = asked;
        return asked.unwrap().finally(() => dispatch(recordFlowStep('Checked Availability', body)));
      },
      onFailed(message, error) {
        // A refusal may say that it is not to be shown.
        if (!isRecord(error) || boolean.read(error.show_in_toast) !== false) {
          openSnackbar({message, position: 'top'});
        }
      },
      onDone({show_in_toast, message_en}) {
        if (show_in_toast && message_en) {
          openSnackbar({message: message_en, position: 'top'});
        } else {
          // That of a try before.
          closeSnackbar();
        }
        dispatch(setSelectedPackage({date, time: start, selectedCategory}));
        hasProgressed.current = true;
        onClose();
      },
    });
  }

  function onClosed() {
    const since = openedAt.current;
    dispatch(
      recordFlowStep('boats_booking_modal_exited', {
        'Screen Name': 'Boats Booking Modal',
        stage: 'booking_modal',
        progressed: hasProgressed.current,
        time_on_screen_seconds: since === null ? null : Math.round((Date.now() - since) / 1000),
        has_date: day !== null,
        has_time: time !== null,
        has_category: chosen !== null,
        boat_id: boat.id,
        boat_name: boat.title,
      }),
    );
    if (hasProgressed.current) {
      navigation.navigate('Boats', {screen: 'BoatsAddonsScreen'});
    }
  }

  return (
    <>
      <Sheet
        isOpen={isOpen}
        title={text('boat_choose_trip', 'When and how long?')}
        onClose={onClose}
        onClosed={onClosed}
        footer={
          <PageFooter isFlat>
            <ButtonV2 size="medium" disabled={!trip} isLoading={isBusy} onPress={proceed}>
              {text('continue', 'Continue')}
            </ButtonV2>
          </PageFooter>
        }>
        <SheetBody>
          <DayChoice day={day} onPick={setDay} />
          <OptionRow
            icon="time-line"
            title={text('boat_start', 'Start')}
            subtitle={startWords()}
            onPress={
              availability.length > 0
                ? openTimes
                : times.status === 'failed'
                  ? times.retry
                  : undefined
            }
          />
          <CustomText type="P1_MEDIUM">{text('boat_package', 'Package')}</CustomText>
          <View style={styles.packages}>
            {packages.map(one => (
              <ChipPill
                key={one.id}
                label={one.duration ? countOf(one.duration, 'hour', text) : String(one.id)}
                accessibilityRole="radio"
                selected={chosen?.id === one.id}
                onPress={() => setChosen(one)}
              />
            ))}
          </View>
        </SheetBody>
      </Sheet>
      <Sheet
        isOpen={isChoosingTime}
        title={listed([text('boat_start', 'Start'), formatDisplayDate(day)])}
        onClose={() => setChoosingTime(false)}>
        <SheetBody>
          {availability.map(({value}) => (
            <ChoiceRow
              key={value}
              title={value}
              isChosen={value === time}
              onPress={() => {
                setTime(value);
                setChoosingTime(false);
              }}
            />
          ))}
        </SheetBody>
      </Sheet>
    </>
  );

  function startWords() {
    if (times.status === 'loading') {
      return text('boat_looking', 'Looking for free times');
    }
    if (times.status === 'failed') {
      return text('boat_times_failed', 'The times did not load. Tap to try again.');
    }
    if (availability.length === 0) {
      return text('boat_day_full', 'No free time on this day');
    }
    return isFree && time ? time : text('boat_choose_time', 'Choose a time');
  }
}

function DayChoice({day, onPick}: {day: Day | null; onPick: (day: Day) => void}) {
  const text = useText();
  const [month, setMonth] = useState(shiftMonth(day ?? today(), 0));
  const [first, last] = [today(), addDays(today(), AHEAD)];
  const turn = (months: 1 | -1) => {
    const wanted = shiftMonth(month, months);
    if (wanted >= shiftMonth(first, 0) && wanted <= last) {
      setMonth(wanted);
    }
  };
  const [back, forward] = isRTL()
    ? ['arrow-right-s-line', 'arrow-left-s-line']
    : ['arrow-left-s-line', 'arrow-right-s-line'];
  return (
    <View>
      <View style={styles.month}>
        <CircleButtonV2
          variant="secondary"
          size="small"
          iconName={back}
          accessibilityLabel={text('boat_month_before', 'Month before')}
          onPress={() => turn(-1)}
        />
        <CustomText type="P1_MEDIUM" color={colors.TextSelected}>
          {formatDateTime(month, 'MMMM YYYY')}
        </CustomText>
        <CircleButtonV2
          variant="secondary"
          size="small"
          iconName={forward}
          accessibilityLabel={text('boat_month_after', 'Month after')}
          onPress={() => turn(1)}
        />
      </View>
      <Calendar
        month={month}
        first={first}
        last={last}
        picked={day}
        onPick={picked => {
          haptic('impactLight');
          onPick(picked);
        }}
        onSwipe={turn}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  month: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  packages: {flexDirection: 'row', flexWrap: 'wrap', gap: wp(8)},
});
