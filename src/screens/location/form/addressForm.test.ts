import {addressSettings} from '@dev-backend/town/addressSettings';

import {ENGLISH} from '@/constants/enumerations';
import {AddressType} from '@/records/address';

import {
  type AddressForm,
  findMissing,
  fromAddress,
  initialAddressFieldsData,
  itemsOf,
  markOption,
  sayOther,
  withAnswers,
  withDetails,
  withoutFormerPlace,
  withPoint,
  withQuestions,
  withSettings,
} from './addressForm';
import {getFinalData} from './addressPayload';

const {HOME, OFFICE, OUTDOOR} = AddressType;
const form = withSettings(
  {...initialAddressFieldsData, Address_label: 'Home', Phone: '55000102'},
  addressSettings(ENGLISH),
);
const payload = (of: AddressForm) =>
  getFinalData(of, {language_id: 0, ownNumber: '55000102', hasSettings: true});
const marks = (of: AddressForm) =>
  itemsOf(of).flatMap(({options}) => options.filter(({selected}) => selected));

it('keeps the marks of each type while the customer compares them', () => {
  const home = markOption(form, 12, 122);
  const office = markOption({...home, address_type: OFFICE}, 21, 211);

  expect(marks({...office, address_type: HOME})).toMatchObject([{option_id: 122}]);
  expect(marks(office)).toMatchObject([{option_id: 211}]);
});

const SAVED = {
  address_label: 'Aunt Mona',
  street: 'Lime Street',
  zone: '24',
  building_number: '12',
  building_name: 'Palm Court',
  floor: '3',
  apartment_office_name: '31',
  company_name: 'Northwind',
  address_details: 'Second net',
  instructions: 'Do not ring',
  mobile_number: '55000777',
};
const NONE = {street: '', zone: '', apartment_office: '', company_name: '', address_details: ''};
const BUILDING = {building_number: '12', floor: '3'};

it.each([
  [HOME, {...BUILDING, street: 'Lime Street', zone: '24', apartment_office: '31'}],
  [OFFICE, {...BUILDING, company_name: 'Northwind'}],
  [OUTDOOR, {building_number: '', floor: '', address_details: 'Second net'}],
  [AddressType.HOTEL, BUILDING],
])('sends of type %i only what belongs to it', (type, own) => {
  const currentLocation = {latitude: 25.3, longitude: 51.5};
  const edited = fromAddress({...initialAddressFieldsData, currentLocation}, {...SAVED, type});
  expect(payload(edited)).toEqual({
    ...NONE,
    ...own,
    ...currentLocation,
    address_type: type,
    address_label: 'Aunt Mona',
    building_name: 'Palm Court',
    instructions: 'Do not ring',
    mobile_number: '55000777',
    others: true,
    AddressVersion: 1,
    language_id: 0,
    items: [],
  });
});

it('sends what was typed as the building under both of its names', () => {
  const sent = payload(withDetails(form, '12'));
  expect(sent).toMatchObject({building_number: '12', building_name: '12', others: false});
});

it('sends the entrance always, a contact only if one was chosen, and restores them', () => {
  const entrance = {latitude: 25.3, longitude: 51.5};
  const asked = {...form, currentLocationEntry: entrance, name: 'Maya'};
  expect(payload(asked).items).toEqual([
    {item_id: 11, item_type: 'map', map_latitude: 25.3, map_longitude: 51.5},
  ]);

  const told = sayOther(markOption(markOption(asked, 12, 124), 13, 132), 12, 'Ring twice');
  const {items} = payload(told);
  expect(items).toMatchObject([
    {item_id: 11},
    {selected_option_id: 124, is_others: true, others_option_value: 'Ring twice'},
    {selected_option_id: 132, contact_name: 'Maya', contact_number: '55000102'},
  ]);
  const gone = {item_id: 99, item_type: 'options', selected_option_id: 1} as const;
  const reopened = withAnswers(fromAddress(form, {type: HOME}), [...items, gone]);
  expect(reopened).toMatchObject({currentLocationEntry: entrance, name: 'Maya'});
  expect(payload(reopened).items).toEqual(items);
  expect(marks(reopened).map(({option_id}) => option_id)).toEqual([124, 132]);
});

it("keeps the customer's own words for two questions apart", () => {
  const question = (item_id: number) => ({
    item_id,
    item_type: 'options' as const,
    title: '',
    options: [{option_id: 1, title: 'Something else', is_others: true}],
  });
  const asked = withSettings(form, [{address_type: HOME, items: [question(1), question(2)]}]);
  const answers = [
    {item_id: 1, selected_option_id: 1, is_others: true, others_option_value: 'By the guard'},
    {item_id: 2, selected_option_id: 1, is_others: true, others_option_value: 'To the pool'},
  ];
  expect(payload(withAnswers(asked, answers)).items).toMatchObject(answers);
});

it('keeps what was changed before the questions of a saved address came', () => {
  const {items} = payload(markOption(markOption(form, 12, 122), 13, 132));
  const edited = {type: HOME, mobile_number: '55000777', items};
  const begun = {...fromAddress(initialAddressFieldsData, edited), address_type: OFFICE};
  const asked = withQuestions({...begun, Phone: '55000888'}, addressSettings(ENGLISH), edited);
  expect(asked).toMatchObject({address_type: OFFICE, Phone: '55000888'});
  expect(marks({...asked, address_type: HOME}).map(({option_id}) => option_id)).toEqual([122, 132]);
});

const OLD = {latitude: 25.3, longitude: 51.5};
const NEW = {latitude: 25.31, longitude: 51.5};
const DOOR = {latitude: 25.302, longitude: 51.5};

it.each([
  ['goes along with the pin', OLD, NEW],
  ['stays where it was marked', DOOR, DOOR],
])('an entrance %s', (_, before, after) => {
  const typed = {...form, currentLocation: OLD, currentLocationEntry: before};
  expect(withPoint(typed, NEW).currentLocationEntry).toEqual(after);

  const edited = {...OLD, type: HOME, items: payload(typed).items};
  const begun = {...initialAddressFieldsData, currentLocation: NEW, currentLocationEntry: NEW};
  const asked = withQuestions(begun, addressSettings(ENGLISH), edited);
  expect(asked.currentLocationEntry).toEqual(after);
});

it('sends nothing of the former place when a home has moved', () => {
  const edited = {...SAVED, ...OLD, type: HOME};
  const opened = fromAddress({...initialAddressFieldsData, currentLocation: OLD}, edited);
  const sent = (of: AddressForm) => payload(withoutFormerPlace(of, edited));
  const corrected = {...opened, currentLocation: {...OLD, latitude: 25.3002}};
  expect(sent(corrected)).toMatchObject({street: 'Lime Street', floor: '3'});
  const moved = {...opened, currentLocation: NEW};
  expect(sent(moved)).toMatchObject({street: '', zone: '', floor: '3', apartment_office: '31'});
  const elsewhere = withDetails(moved, 'Reef House, floor 1');
  expect(sent(elsewhere)).toMatchObject({street: '', floor: '', apartment_office: ''});
});

it('keeps the marks when the questions come again', () => {
  const marked = markOption(form, 12, 122);
  expect(marks(withQuestions(marked, addressSettings(ENGLISH)))).toMatchObject([{option_id: 122}]);
});

it.each([
  [{...form, address_type: HOME}, ['building']],
  [
    {...form, address_type: OUTDOOR, building_no: '12', Address_label: ' '},
    ['building', 'address_label'],
  ],
  [{...form, address_type: OFFICE, building_no: '12', Phone: ''}, ['phone']],
  [{...initialAddressFieldsData, address_type: 5}, []],
])('tells what is missing (%#)', (filled, missing) =>
  expect(Object.keys(findMissing(filled))).toEqual(missing),
);
