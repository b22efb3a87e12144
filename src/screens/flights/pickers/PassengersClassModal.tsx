import {useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CounterRow} from '@/components/CounterRow';
import {PageFooter} from '@/components/PageFooter';
import {Segment, Segments} from '@/components/Segments';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import type {HospitalityParams} from '@/navigation/verticalParams';
import AnalyticService from '@/services/analytics/AnalyticService';
import {selectFlightsState, setFlightClass, setPassengers} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {canAdd, canRemove, type Kind, KINDS, step} from './travellers';
import {usePickerResult} from './usePickerResult';

type Props = {route: {params?: HospitalityParams['PassengersClass']}};

const HEIGHTS = {adults: wp(24), children: wp(18), infants: wp(14)};

/** Who flies, and in which class. Closed without "Done", it changes nothing. */
export default function PassengersClassModal({route: {params = {}}}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const stored = useAppSelector(selectFlightsState);
  const {finish} = usePickerResult(params);
  const [passengers, setCounts] = useState(params.passengers ?? stored.passengers);
  const [flightClass, setClass] = useState(params.flightClass ?? stored.flightClass);

  const words: Record<Kind, {title: string; description: string}> = {
    adults: {
      title: text('flights_adults', 'Adults'),
      description: text('flights_12_years_and_older', '12 years and older'),
    },
    children: {
      title: text('flights_children', 'Children'),
      description: text('flights_2_11_years_old', '2-11 years old'),
    },
    infants: {
      title: text('flights_infants', 'Infants'),
      description: text('flights_0_2_years_old_on_lap', '0-2 years old, on lap'),
    },
  };
  const change = (kind: Kind, by: 1 | -1) => () => {
    const event = by > 0 ? 'flights_passengers_increment' : 'flights_passengers_decrement';
    AnalyticService.recordEvent(event, null, {
      'Screen Name': 'Passengers and Class',
      component: 'counter',
      type: kind,
    });
    haptic('impactLight');
    setCounts(counts => step(counts, kind, by));
  };
  const handleApply = () => {
    haptic('impactMedium');
    finish({
      edited: {editModePassengers: {passengers, flightClass}},
      store: () => {
        dispatch(setPassengers(passengers));
        dispatch(setFlightClass(flightClass));
      },
    });
  };

  return (
    <Sheet
      isOpen
      title={text('flights_travellers_and_class', 'Travellers and class')}
      onClose={goBack}
      footer={
        <PageFooter isFlat>
          <ButtonV2 onPress={handleApply}>{text('done', 'Done')}</ButtonV2>
        </PageFooter>
      }>
      <SheetBody>
        {KINDS.map(kind => (
          <CounterRow
            key={kind}
            {...words[kind]}
            height={HEIGHTS[kind]}
            count={passengers[kind]}
            onLess={canRemove(passengers, kind) ? change(kind, -1) : undefined}
            onMore={canAdd(passengers, kind) ? change(kind, 1) : undefined}
          />
        ))}
        <Segments>
          <Segment
            label={text('flights_economy', 'Economy')}
            isSelected={flightClass === 'Economy'}
            onPress={() => setClass('Economy')}
          />
          <Segment
            label={text('flights_business_first_class', 'Business')}
            isSelected={flightClass === 'Business'}
            onPress={() => setClass('Business')}
          />
        </Segments>
      </SheetBody>
    </Sheet>
  );
}
