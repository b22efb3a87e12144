import type {FlightBooking} from '@/records/flight';

import {fareRulesOf} from './fareRules';
import {PriceBreakdown} from './PriceBreakdown';
import {TripCards} from './TripCards';

/** All that is known of a booked flight. */
export function BookedFlight({booking}: {booking: FlightBooking}) {
  const {price_lines, extras_lines, summary, itinerary} = booking;
  const extras = [...(extras_lines?.departure ?? []), ...(extras_lines?.return ?? [])];
  const sum = [...price_lines, ...extras].reduce((total, {amount}) => total + amount, 0);
  return (
    <>
      <TripCards
        flight={itinerary ? {itinerary} : null}
        tripType={booking.trip_type}
        rules={fareRulesOf(booking)}
        booking={booking}
      />
      {sum > 0 && <PriceBreakdown priced={booking} total={summary?.price?.amount ?? sum} />}
    </>
  );
}
