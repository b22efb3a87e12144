import {useState} from 'react';

import {Card} from '@/components/Card';
import {OptionRow} from '@/components/OptionRow';
import {useText} from '@/hooks/useText';
import type {FlightBooking, FlightOffer} from '@/records/flight';
import {isReturnTripType} from '@/screens/flights/shared/tripType';

import {BookingBanner} from './BookingBanner';
import {FareRulesModal} from './FareRulesModal';
import {FlightSegmentCard} from './FlightSegmentCard';

type Props = {
  flight: Pick<FlightOffer, 'itinerary'> | null;
  tripType?: string;
  startDate?: string | null;
  endDate?: string | null;
  rules?: Record<string, unknown>;
  booking?: FlightBooking;
};

/** The flights of a trip with the rules of their fare, before and after they are paid. */
export function TripCards({flight, tripType, startDate, endDate, rules, booking}: Props) {
  const text = useText();
  const [isShowingRules, setShowingRules] = useState(false);
  const legs = flight?.itinerary.segments ?? [];
  return (
    <>
      <BookingBanner
        legs={legs}
        tripType={tripType}
        startDate={startDate}
        endDate={endDate}
        booking={booking}
      />
      {legs.map((leg, at) => (
        <FlightSegmentCard
          key={`${leg.departure.date} ${leg.departure.airport} ${leg.departure.time}`}
          leg={leg}
          isReturn={
            leg.direction ? leg.direction === 'inbound' : at > 0 && isReturnTripType(tripType)
          }
          searchedDay={at === 0 ? startDate : endDate}
        />
      ))}
      {rules && Object.keys(rules).length > 0 && (
        <Card>
          <OptionRow
            icon="file-text"
            title={text('flights_fare_rules', 'Fare rules')}
            subtitle={text('flights_fare_rules_hint', 'What a change or a refund costs')}
            onPress={() => setShowingRules(true)}
          />
          <FareRulesModal
            isOpen={isShowingRules}
            rules={rules}
            flight={flight}
            onClose={() => setShowingRules(false)}
          />
        </Card>
      )}
    </>
  );
}
