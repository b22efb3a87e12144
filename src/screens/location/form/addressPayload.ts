import {AddressType, type SavedAddressItem} from '@/records/address';
import type {AddressPayload} from '@/records/routes/addresses';

import {type AddressForm, isOutdoor, itemsOf} from './addressForm';

function answersOf(form: AddressForm): SavedAddressItem[] {
  return itemsOf(form).flatMap(({item_id, item_type, options}): SavedAddressItem[] => {
    const marked = options.filter(({selected}) => selected);
    if (item_type === 'map') {
      const {latitude, longitude} = form.currentLocationEntry;
      return [{item_id, item_type, map_latitude: latitude, map_longitude: longitude}];
    }
    if (item_type === 'options') {
      return marked.map(({option_id, is_others, other_text = ''}) => ({
        item_id,
        item_type,
        selected_option_id: option_id,
        ...(is_others && {others_option_value: other_text, is_others: true}),
      }));
    }
    const last = marked.at(-1);
    return last
      ? [
          {
            item_id,
            item_type,
            contact_name: form.name,
            contact_number: form.Phone,
            selected_option_id: last.option_id,
          },
        ]
      : [];
  });
}

type Circumstances = {
  language_id: number;
  /** The customer's own number. */
  ownNumber: string;
  hasSettings: boolean;
  address_id?: number;
};

/** What the back end gets: each type sends only the fields that belong to it. */
export function getFinalData(
  form: AddressForm,
  {language_id, ownNumber, hasSettings, address_id}: Circumstances,
): AddressPayload {
  const type = form.address_type;
  const only = (wanted: boolean, text: string) => (wanted ? text : '');
  const isHome = type === AddressType.HOME;
  return {
    address_type: type,
    address_label: form.Address_label,
    street: only(isHome, form.street),
    zone: only(isHome, form.zone),
    building_number: only(!isOutdoor(type), form.building_no || form.building_name),
    building_name: form.building_name,
    floor: only(!isOutdoor(type), form.floor),
    apartment_office: only(isHome, form.apt_number),
    company_name: only(type === AddressType.OFFICE, form.compani_name),
    address_details: only(isOutdoor(type), form.address_Details),
    instructions: form.Other_instructions,
    latitude: form.currentLocation.latitude,
    longitude: form.currentLocation.longitude,
    AddressVersion: hasSettings ? 1 : 0,
    language_id,
    mobile_number: form.Phone,
    others: form.Phone !== ownNumber,
    ...(address_id !== undefined && {address_id}),
    items: answersOf(form),
  };
}
