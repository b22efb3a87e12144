import {useRef} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import type {ModalizeHandle} from '@/components/feedback/CustomModalize';
import {useText} from '@/hooks/useText';
import {formatCurrency} from '@/i18n/money';
import type {Fare, FlightOffer} from '@/records/flight';
import {FlightDetailsSheet} from '@/screens/flights/details/FlightDetailsSheet';
import {LegRow} from '@/screens/flights/pieces/LegRow';

type Props = {flight: FlightOffer; fare: Fare | null};

/** The flight and the fare that the passengers are for. */
export function ChosenFlight({flight, fare}: Props) {
  const text = useText();
  const details = useRef<ModalizeHandle>(null);
  const price = fare?.price;
  return (
    <>
      <Card
        title={fare?.title || text('flights_flight_details', 'Flight details')}
        subtitle={price && formatCurrency(price.amount, price.currency)}
        end={
          <ButtonV2 variant="secondary" size="xs" onPress={() => details.current?.open()}>
            {text('flights_details', 'Details')}
          </ButtonV2>
        }>
        {flight.itinerary.segments.map((leg, index) => (
          <LegRow key={index} leg={leg} summary={flight.summary} />
        ))}
      </Card>
      <FlightDetailsSheet ref={details} flight={flight} cabin={fare} />
    </>
  );
}
