import {
  type Address,
  type AddressItemSetting,
  AddressType,
  type AddressTypeSetting,
  type SavedAddressItem,
} from '@/records/address';
import type {Point} from '@/records/common';
import {type Id, isSameId} from '@/records/shape';
import {metres} from '@/utils/geo';

type Option = AddressItemSetting['options'][number] & {
  selected?: boolean;
  /** The customer's own words for an option that asks for some. */
  other_text?: string;
};
export type ItemSetting = Omit<AddressItemSetting, 'options'> & {options: Option[]};

/** The form as the customer fills it in. Odd spellings are the back end's. */
export type AddressForm = {
  address_type: number;
  Address_label: string;
  /** The name of the area. */
  Neighbourhood: string;
  /** Describes a place outdoors. */
  address_Details: string;
  building_no: string;
  building_name: string;
  street: string;
  zone: string;
  floor: string;
  apt_number: string;
  compani_name: string;
  Other_instructions: string;
  name: string;
  Phone: string;
  currentLocation: Point;
  /** Where the entrance is, which may differ from the address's point. */
  currentLocationEntry: Point;
  /** What is asked for each type, with the customer's marks: they stay when the type changes. */
  optionalData: Partial<Record<number, ItemSetting[]>>;
};

export const initialAddressFieldsData: AddressForm = {
  address_type: AddressType.HOME,
  Address_label: '',
  Neighbourhood: '',
  address_Details: '',
  building_no: '',
  building_name: '',
  street: '',
  zone: '',
  floor: '',
  apt_number: '',
  compani_name: '',
  Other_instructions: '',
  name: '',
  Phone: '',
  currentLocation: {latitude: 25.285559611113023, longitude: 51.531015838054955},
  currentLocationEntry: {latitude: 25.285559611113023, longitude: 51.531015838054955},
  optionalData: {},
};

export const itemsOf = ({optionalData, address_type}: AddressForm): ItemSetting[] =>
  optionalData[address_type] ?? [];

export const isSamePoint = (one: Point, other: Point) => metres(one, other) <= 1;

export const isEntranceMarked = ({currentLocation, currentLocationEntry}: AddressForm): boolean =>
  !isSamePoint(currentLocation, currentLocationEntry);

/** The form after the pin has moved: an entrance that was marked elsewhere stays, any other goes along. */
export const withPoint = (form: AddressForm, currentLocation: Point): AddressForm => ({
  ...form,
  currentLocation,
  currentLocationEntry: isEntranceMarked(form) ? form.currentLocationEntry : currentLocation,
});

/** The same for the answers of a saved address. */
export const answersAt = (
  {latitude, longitude}: Point,
  {latitude: north = 0, longitude: east = 0, items = []}: Partial<Address>,
): SavedAddressItem[] =>
  items.map(item => {
    const entrance = {latitude: item.map_latitude ?? 0, longitude: item.map_longitude ?? 0};
    return entrance.latitude && isSamePoint(entrance, {latitude: north, longitude: east})
      ? {...item, map_latitude: latitude, map_longitude: longitude}
      : item;
  });

export const isOutdoor = (type: number) => type === AddressType.OUTDOOR;
const isIndoor = (type: number) => type === AddressType.HOME || type === AddressType.OFFICE;

/** One field describes the place, whatever kind of place it is. */
export const detailsOf = (form: AddressForm): string =>
  isOutdoor(form.address_type) ? form.address_Details : form.building_name || form.building_no;

export const withDetails = (form: AddressForm, text: string): AddressForm =>
  isOutdoor(form.address_type)
    ? {...form, address_Details: text}
    : {...form, building_name: text, building_no: text};

export const withSettings = (form: AddressForm, settings: AddressTypeSetting[]): AddressForm => ({
  ...form,
  optionalData: Object.fromEntries(settings.map(({address_type, items}) => [address_type, items])),
});

const changeItem = (
  form: AddressForm,
  item_id: Id,
  change: (option: Option) => Option,
): AddressForm => ({
  ...form,
  optionalData: {
    ...form.optionalData,
    [form.address_type]: itemsOf(form).map(item =>
      isSameId(item.item_id, item_id) ? {...item, options: item.options.map(change)} : item,
    ),
  },
});

/** Marks one option and takes the mark from the others. */
export const markOption = (form: AddressForm, item_id: Id, option_id?: Id): AddressForm =>
  changeItem(form, item_id, option => ({
    ...option,
    selected: isSameId(option.option_id, option_id),
  }));

/** Several questions may have an option for the customer's own words: each keeps its own. */
export const sayOther = (form: AddressForm, item_id: Id, other_text?: string): AddressForm =>
  changeItem(form, item_id, option => (option.is_others ? {...option, other_text} : option));

function withAnswer(form: AddressForm, answer: SavedAddressItem): AddressForm {
  const item = itemsOf(form).find(({item_id}) => isSameId(item_id, answer.item_id));
  if (!item) {
    return form;
  }
  if (item.item_type === 'map') {
    const {latitude, longitude} = form.currentLocationEntry;
    const currentLocationEntry = {
      latitude: answer.map_latitude || latitude,
      longitude: answer.map_longitude || longitude,
    };
    return {...form, currentLocationEntry};
  }
  const marked = markOption(form, answer.item_id, answer.selected_option_id);
  if (item.item_type === 'contact') {
    return {
      ...marked,
      name: answer.contact_name ?? '',
      Phone: answer.contact_number || form.Phone,
    };
  }
  return answer.is_others ? sayOther(marked, answer.item_id, answer.others_option_value) : marked;
}

/** Marks what the customer answered before; questions that are no longer asked are left out. */
export const withAnswers = (form: AddressForm, answers: readonly SavedAddressItem[] = []) =>
  answers.reduce(withAnswer, form);

export const fromAddress = (form: AddressForm, address: Partial<Address>): AddressForm => ({
  ...form,
  address_type: address.type ?? form.address_type,
  Address_label: address.address_label || address.delivery_address_shortname || '',
  street: address.street ?? '',
  zone: address.zone ?? '',
  building_no: address.building_number ?? '',
  building_name: address.building_name ?? '',
  floor: address.floor ?? '',
  apt_number: address.apartment_office_name ?? '',
  compani_name: address.company_name ?? '',
  address_Details: address.address_details ?? '',
  Other_instructions: address.instructions ?? '',
  Phone: address.mobile_number ?? '',
});

/** A pin that is moved no farther still means the same place. */
const SAME_PLACE_METRES = 100;

/**
 * A saved address may tell more than the form shows. Once it has moved, its street is another one, and with other
 * words for the building so are floor and door.
 */
export function withoutFormerPlace(form: AddressForm, edited: Partial<Address>): AddressForm {
  const {latitude, longitude} = edited;
  if (
    !latitude ||
    !longitude ||
    metres(form.currentLocation, {latitude, longitude}) <= SAME_PLACE_METRES
  ) {
    return form;
  }
  const isSameBuilding = detailsOf(form) === detailsOf(fromAddress(form, edited));
  const moved = {...form, street: '', zone: ''};
  return isSameBuilding ? moved : {...moved, floor: '', apt_number: ''};
}

/**
 * The questions may come when the customer has begun to change a saved address: the kind of place that was
 * chosen and the number that was typed stay. A form that has them already keeps its marks.
 */
export function withQuestions(
  form: AddressForm,
  settings: AddressTypeSetting[],
  edited?: Partial<Address>,
): AddressForm {
  if (Object.keys(form.optionalData).length > 0) {
    return form;
  }
  const asked = withSettings(form, settings);
  if (!edited) {
    return asked;
  }
  const {address_type, Phone} = fromAddress(asked, edited);
  const answered = withAnswers({...asked, address_type}, answersAt(form.currentLocation, edited));
  return {
    ...answered,
    address_type: form.address_type,
    Phone: form.Phone === Phone ? answered.Phone : form.Phone,
  };
}

export type Missing = {building?: true; address_label?: true; phone?: true};

/** What the customer still has to fill in. Nothing is asked of a type that the form does not offer. */
export function findMissing(form: AddressForm): Missing {
  const {address_type: type, address_Details, building_no, building_name} = form;
  if (!isOutdoor(type) && !isIndoor(type)) {
    return {};
  }
  const place = isOutdoor(type) ? address_Details : building_no || building_name;
  return {
    ...(!place.trim() && {building: true}),
    ...(!form.Address_label.trim() && {address_label: true}),
    ...(!form.Phone.trim() && {phone: true}),
  };
}
