import type {ExtrasSelection, FlightContact, PassengerEntry} from '@/records/flight';
import type {PaymentCheckBody} from '@/records/routes/flights';
import type {FlightsState} from '@/store/flights/flightsSlice';

type Values = Record<string, string | undefined>;

/** Under which keys a form may hold what the check names. The first that is filled counts. */
const NAMED: Record<string, readonly string[]> = {
  title: ['Title', 'title', 'Salutation'],
  first_name: ['First Name', 'first_name', 'FirstName'],
  middle_name: ['Middle Name', 'middle_name', 'MiddleName'],
  last_name: ['Last Name', 'last_name', 'LastName'],
  gender: ['Gender', 'gender'],
  date_of_birth: ['Date of Birth', 'date_of_birth', 'DateOfBirth'],
  nationality: ['PassengerNationality', 'Nationality', 'nationality'],
  nationality_id: ['nationalityId', 'nationality_id'],
  passport_number: ['Passport Number', 'passport_number', 'PassportNumber'],
  passport_expiry_date: [
    'Passport Expiry Date',
    'passport_expiry_date',
    'PassportExpiryDate',
    'Passport Expiry',
  ],
  passport_issuing_country: [
    'Passport Issuing Country',
    'passport_issuing_country',
    'PassportIssuingCountry',
  ],
  email: ['Email', 'email'],
  phone: ['Phone', 'phone', 'Mobile', 'mobile'],
  frequent_flyer_number: ['Frequent Flyer Number', 'frequent_flyer_number', 'FrequentFlyerNumber'],
  frequent_flyer_program: [
    'Frequent Flyer Program',
    'frequent_flyer_program',
    'FrequentFlyerProgram',
  ],
  meal_preference: ['Meal Preference', 'meal_preference', 'MealPreference'],
  seat_preference: ['Seat Preference', 'seat_preference', 'SeatPreference'],
  special_assistance: ['Special Assistance', 'special_assistance', 'SpecialAssistance'],
};
const WHEELCHAIR = ['Wheelchair Required', 'wheelchair_required', 'WheelchairRequired'];

const firstFilled = (values: Values, keys: readonly string[]) =>
  keys.map(key => values[key]).find(Boolean) ?? '';

function passengerToSend(entry: PassengerEntry, index: number) {
  const {data: values = {}, countryCode, mobile, passportImage} = entry.data ?? {};
  const named = Object.fromEntries(
    Object.entries(NAMED).map(([name, keys]) => [name, firstFilled(values, keys)]),
  );
  return {
    ...values,
    ...named,
    id: entry.id || `passenger_${index}`,
    passenger_index: index,
    type: entry.type,
    label: entry.label,
    full_name: entry.subtitle || `${named.first_name} ${named.last_name}`.trim(),
    passport_image: passportImage || firstFilled(values, ['passportImage', 'passport_image']),
    country_code: countryCode || firstFilled(values, ['countryCode', 'country_code']),
    mobile: mobile || firstFilled(values, ['mobile']),
    wheelchair_required: firstFilled(values, WHEELCHAIR) || false,
    is_completed: entry.isCompleted,
  };
}

const extrasToSend = (type: 'baggage' | 'meal', selections: ExtrasSelection) =>
  Object.entries(selections).flatMap(([passenger_id, legs]) =>
    Object.entries(legs).flatMap(([leg, choice]) =>
      choice
        ? {
            passenger_id,
            type,
            option_id: choice.optionId,
            quantity: (type === 'baggage' && choice.quantity) || 1,
            behaviour: leg === 'departure' ? ('outbound' as const) : ('inbound' as const),
          }
        : [],
    ),
  );

type Booked = Pick<
  FlightsState,
  | 'selectedCabinToken'
  | 'selectedFlight'
  | 'selectedCabin'
  | 'passengersInformation'
  | 'baggageSelections'
  | 'mealSelections'
>;

/** The request that prices a whole booking: who flies, with which extras, and whom to write to. */
export function paymentCheckBody(flights: Booked, contact: FlightContact): PaymentCheckBody {
  const {selectedFlight: flight, selectedCabin: fare} = flights;
  const {contactName, email, country, regionCode, address, phone, countryCode} = contact;
  return {
    token: flights.selectedCabinToken ?? '',
    type: 'payment',
    passengers: flights.passengersInformation
      .filter(({isCompleted}) => isCompleted)
      .map(passengerToSend),
    contact_details: {
      contact_name: contactName,
      name: contactName,
      email,
      country,
      region_code: regionCode,
      address,
      phone,
      country_code: countryCode,
    },
    flight_details: {
      flight_id: flight?.id ?? '',
      cabin_id: fare?.id ?? '',
      cabin_class: fare?.cabin || fare?.class || '',
      fare_id: fare?.fareId || fare?.fare_id || '',
    },
    extra_services: [
      ...extrasToSend('baggage', flights.baggageSelections),
      ...extrasToSend('meal', flights.mealSelections),
    ],
  };
}
