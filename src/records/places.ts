/** What the map services answer about points and places. */
import {list, needed, number, orElse, type Read, record, text} from './shape';

const words = orElse(text, '');
const kinds = orElse(list(text), []);

const addressComponent = record({long_name: needed(text), short_name: words, types: kinds});
export type AddressComponent = Read<typeof addressComponent>;

/** One way of naming a point, from the exact address to the whole country. */
const namedPoint = record({
  formatted_address: words,
  address_components: orElse(list(addressComponent), []),
  types: kinds,
  place_id: words,
});
export type NamedPoint = Read<typeof namedPoint>;

const placeSuggestion = record({
  place_id: needed(text),
  description: words,
  structured_formatting: needed(record({main_text: needed(text), secondary_text: words})),
});
export type PlaceSuggestion = Read<typeof placeSuggestion>;

export const placesStatus = record({status: orElse(text, 'OK')});
export const namesReply = record({results: list(namedPoint)});
export const suggestionsReply = record({predictions: list(placeSuggestion)});
export const placeReply = record({
  result: record({
    geometry: record({location: record({lat: needed(number), lng: needed(number)})}),
  }),
});

/** Huawei's names of a point. */
export const sitesReply = record({
  sites: list(
    record({
      formatAddress: text,
      address: record({
        adminArea: text,
        subAdminArea: text,
        countryName: text,
        locality: text,
        country: text,
        countryCode: text,
      }),
      location: record({lat: number, lng: number}),
    }),
  ),
});
