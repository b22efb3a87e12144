import {AddressType} from '@/records/address';

/** The first state of every map on which a pin is set. Callers copy what they need and never change it. */
export const initialLocData = {
  /** Where a map begins as long as nothing is known of the customer. */
  currentLocation: {
    latitude: 25.3876511,
    longitude: 51.521478888888886,
    latitudeDelta: 0.01,
    longitudeDelta: 0.01,
  },
  isSatelite: false,
  addressString: '',
  mapViewLayout: {x: 0, y: 0, width: 0, height: 0},
  GotLocation: false,
  GotLocationForNoLocation: true,
  RegionfinalLocation: false,
  Images: {pointer_icon_for_address_choosing_on_map: ''},
  ToggleSearch: false,
  isOthers: false,
  takeLocationName: false,
  is_from_buy_and_deliver: false,
  show_address_fields: false,
  animateModal: false,
  address_type_selected: AddressType.HOME,
  address_short_name: '',
  mobile_number: '',
  full_name: '',
  building_no: '',
  zone: '',
  street: '',
  floor: '',
  appartment: '',
  apiIsLoading: false,
  region_name: '',
  enableButton: false,
  from_setting: false,
  from_grs: false,
};
