import {latitude, longitude, shownText, tag} from './common';
import {
  boolean,
  colour,
  converted,
  either,
  id,
  jsonText,
  list,
  money,
  needed,
  number,
  orElse,
  type Read,
  record,
  text,
  truthy,
} from './shape';
import {vendorPro} from './vendor';

/** Some name the address `uri`, or send nothing else. */
const picture = either(
  record({full_size: needed(text)}),
  converted(record({uri: needed(text)}), ({uri}) => ({full_size: uri})),
  converted(needed(text), full_size => ({full_size})),
);
const pictures = orElse(list(picture), []);

/** Where to stay. It travels back as it came, without its `icon`. */
export const destination = record({
  title: needed(text),
  description: shownText,
  /** "City" for the town around the phone. */
  type: text,
  country: text,
  lat: number,
  long: number,
  /** Made of the phone's position. */
  currentLocation: boolean,
  /** An emoji. */
  icon: text,
  img: text,
  place_id: id,
});
export type Destination = Read<typeof destination>;

/** The guests of one room. */
export type Occupancy = {
  numOfRoom: 1;
  numOfAdults: number;
  numOfChildren: number;
  /** One for each child, in the order in which the children were added. */
  childAges: number[];
};

/** The phone's own record of the searches run lately. */
export const hotelSearches = jsonText(
  list(
    record({
      suggestion: needed(destination),
      checkInDate: needed(text),
      checkOutDate: needed(text),
      occupancies: needed(
        list(
          converted(
            record({numOfAdults: needed(number), childAges: orElse(list(number), [])}),
            ({numOfAdults, childAges}): Occupancy => ({
              numOfRoom: 1,
              numOfAdults,
              numOfChildren: childAges.length,
              childAges,
            }),
          ),
        ),
      ),
    }),
  ),
);

const hotelOffer = record({
  label: record({text: shownText, text_color: colour, background_color: colour}),
  title: shownText,
  description: shownText,
  background_color: colour,
  text_color: colour,
});

export const hotel = record({
  /** Of a search; favourites and bookings have `hotel_id`. Some suppliers use words. */
  id,
  hotel_id: id,
  name: shownText,
  type: text,
  /** The supplier's code; 0 is none. Without one, rooms are told by references instead of hashes. */
  provider: converted(id, code => (truthy.read(code) ? code : undefined)),
  soldOut: orElse(boolean, false),
  rate: record({total_price: money, retail_price: money, currency: text}),
  image: text,
  images: pictures,
  show_image_count: boolean,
  stars: orElse(number, 0),
  /** Some write the mark as "8.5/10". */
  reviews: record({rating: either(number, text), title: text, description: text}),
  guest_rating: number,
  review_count: number,
  address: shownText,
  distance: text,
  lat: latitude,
  lng: longitude,
  facilities: orElse(list(text), []),
  amenities: orElse(list(record({name: needed(text)})), []),
  offers: orElse(list(hotelOffer), []),
  /** Of a favourite: the search in which it was saved. */
  correlation_id: id,
  suggestion: destination,
  description: text,
});
export type Hotel = Read<typeof hotel>;

export const cancelRules = record({
  rules: orElse(list(record({start: text, end: text, estimatedValue: money})), []),
});
export type CancelRules = Read<typeof cancelRules>;

const optionFields = {
  title: shownText,
  price: money,
  retail_price: money,
  /** What this choice adds to the price of the option that it belongs to. */
  addon_price: money,
  tags: orElse(list(tag), []),
  labels: orElse(list(text), []),
  refundable: boolean,
  cancellationPolicies: orElse(list(cancelRules), []),
  /** Without a provider: one entry for each room. */
  rateId: orElse(list(id), []),
  recommendationId: id,
  /** With a provider. */
  book_hash: id,
  match_hash: id,
};

export const roomOption = record({
  ...optionFields,
  options: orElse(list(record(optionFields)), []),
});
export type RoomOption = Read<typeof roomOption>;

export const roomGroup = record({
  id,
  name: shownText,
  currency: shownText,
  images: pictures,
  beds: orElse(list(record({count: number, type: shownText})), []),
  options: orElse(list(roomOption), []),
});
export type RoomGroup = Read<typeof roomGroup>;

/** The lead guest of one room. */
export type HotelGuestEntry = {
  id: number;
  title: string;
  firstName: string;
  lastName: string;
  /** How the room is called while it has no name. */
  guest?: string;
  adult?: boolean;
};

/** What the verification of a stay answers. The checkout reads from it how the stay may be paid. */
export const hotelCheck = record({
  total_amount: money,
  price_changed: orElse(boolean, false),
  prebook_hash: id,
});
export type HotelCheck = Read<typeof hotelCheck>;

export const hotelBooking = record({
  bookingId: text,
  /** "CONFIRMED", "FAILED" or another. */
  bookingStatus: shownText,
  hotelName: shownText,
  hotelCityName: shownText,
  hotelAddress: shownText,
  hotelImage: text,
  rating: number,
  review: hotel.fields.reviews,
  checkInDate: text,
  checkOutDate: text,
  checkInTime: shownText,
  checkoutTime: shownText,
  totalGuest: number,
  boardBasis: shownText,
  refundability: shownText,
  currency: shownText,
  currencyCode: text,
  baseRate: money,
  totalRate: money,
  /** Also words, such as "included". */
  taxAndFess: either(number, text),
  customer: record({name: record({title: shownText, first: shownText, last: shownText})}),
  contactInfo: record({email: shownText, phoneNumber: shownText}),
  rooms: orElse(
    list(record({guests: orElse(list(record({firstName: shownText, lastName: shownText})), [])})),
    [],
  ),
  rates: orElse(
    list(
      record({
        occupancies: orElse(
          list(
            record({
              numOfAdults: orElse(number, 0),
              numOfChildren: orElse(number, 0),
              childAges: orElse(list(number), []),
            }),
          ),
          [],
        ),
        /** HTML. */
        policies: orElse(list(record({text: needed(text)})), []),
        cancellationPolicies: orElse(list(cancelRules), []),
      }),
    ),
    [],
  ),
  rooms_info: orElse(
    list(
      record({
        name: shownText,
        beds: orElse(list(record({type: text, count: number})), []),
        /** HTML. */
        description: text,
        facilities: orElse(list(record({name: needed(text)})), []),
      }),
    ),
    [],
  ),
  is_pro_vendor: orElse(boolean, false),
  pro_data: vendorPro,
});
export type HotelBooking = Read<typeof hotelBooking>;
