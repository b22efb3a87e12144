import type {ErrandQuote} from '@/records/errand';
import type {PickAndDropRequest} from '@/records/routes/errands';
import type {ParcelEnd} from '@/store/app/appSlice';

/** How the form begins. The two addresses are in the store, where the address chooser puts them. */
export const pickAndDropStates = {
  pickup_name: '',
  pickup_mobile_number: '',
  drop_off_name: '',
  drop_off_mobile_number: '',
  /** What the rider carries. */
  item_description: '',
  comment: '',
};
export type ParcelForm = typeof pickAndDropStates;

type Ends = {pickUp: ParcelEnd | null; dropOff: ParcelEnd | null};
export type PlacedEnd = ParcelEnd & {latitude: number; longitude: number};

/** A shipping address has no place on the map, and no rider gets there. */
export const isPlaced = (end: ParcelEnd | null): end is PlacedEnd =>
  Boolean(end?.latitude && end.longitude);

export const isSameEnd = (one: ParcelEnd | null, other: ParcelEnd | null) =>
  one?.address_id === other?.address_id &&
  one?.latitude === other?.latitude &&
  one?.longitude === other?.longitude;

const isGiven = (value: string) => value.trim() !== '';

/** What the customer has filled in so far. */
export function checkFilled(form: ParcelForm, {pickUp, dropOff}: Ends) {
  const texts = {
    pickup_name: isGiven(form.pickup_name),
    pickup_mobile_number: isGiven(form.pickup_mobile_number),
    drop_off_name: isGiven(form.drop_off_name),
    drop_off_mobile_number: isGiven(form.drop_off_mobile_number),
    item_description: isGiven(form.item_description),
  };
  return {
    ...texts,
    pickup_address: isPlaced(pickUp),
    drop_off_address: isPlaced(dropOff),
    hasTexts: Object.values(texts).every(Boolean),
  };
}
export type Filled = ReturnType<typeof checkFilled>;

const LONGEST_LABEL = 15;

/** Empty while no address has been chosen. */
export const getTheShortName = (end: ParcelEnd | null) =>
  end?.delivery_address_shortname?.slice(0, LONGEST_LABEL) ?? '';

/** The quote as the footer shows it. */
export function fareDetails({etas, charge, originalDeliveryCharge}: ErrandQuote) {
  const {total, sub_total = 0} = charge;
  return {
    pickup_time: etas?.pickup ?? '',
    drop_off_time: etas?.dropoff ?? '',
    delivery_charge: total,
    /** Struck through beside the price. */
    sub_total: sub_total > total ? sub_total : null,
    delivery_charge_before_descount: originalDeliveryCharge,
  };
}
export type FareDetails = ReturnType<typeof fareDetails>;

const pointOf = ({latitude, longitude}: PlacedEnd) => ({latitude, longitude});

export const distanceBody = (pickUp: PlacedEnd, dropOff: PlacedEnd) => ({
  pickup_location: pointOf(pickUp),
  dropoff_location: pointOf(dropOff),
  location_id: undefined,
});

export function parcelRequest(
  form: ParcelForm,
  pickUp: PlacedEnd,
  dropOff: PlacedEnd,
): PickAndDropRequest {
  const contact = (end: PlacedEnd, contact_name: string, contact_number: string) => ({
    ...pointOf(end),
    address_id: end.address_id ?? null,
    contact_name: contact_name.trim(),
    contact_number,
  });
  return {
    pickup_location: contact(pickUp, form.pickup_name, form.pickup_mobile_number),
    dropoff_location: contact(dropOff, form.drop_off_name, form.drop_off_mobile_number),
    items: [{description: form.item_description.trim()}],
    comment: form.comment.trim(),
    location_id: undefined,
  };
}
