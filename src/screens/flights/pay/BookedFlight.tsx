import type {FlightBooking} from '@/records/flight';
import {legsOf} from '@/screens/flights/bookings/itineraryRows';

import {fareRulesOf} from './fareRules';
import {PriceBreakdown} from './PriceBreakdown';
import {TripCards} from './TripCards';

/** All that is known of a booked flight. */
export function BookedFlight({booking}: {booking: FlightBooking}) {
  const {price_lines, extras_lines, summary} = booking;
  const lines = [price_lines, extras_lines?.departure ?? [], extras_lines?.return ?? []].flat();
  // One line without an amount, and the sum is not the price.
  const sum = lines.reduce((total, {amount = NaN}) => total + amount, 0);
  const total = summary?.price?.amount ?? sum;
  // The itinerary tells most of them, where there is one.
  const segments = booking.itinerary?.segments ?? legsOf(booking);
  return (
    <>
      <TripCards
        flight={{itinerary: {segments}}}
        tripType={booking.trip_type}
        rules={fareRulesOf(booking)}
        booking={booking}
      />
      {lines.length > 0 && total > 0 && (
        <PriceBreakdown priced={booking} total={total} currency={summary?.price?.currency} />
      )}
    </>
  );
}
