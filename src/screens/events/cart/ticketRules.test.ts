import {eventTicketItem, eventTicketSection} from '@/records/event';

import {
  areAllTicketsUnavailable,
  getAddonItems,
  getTicketSectionsWithoutAddons,
  isSoldOut,
  shouldShowAddonValidation,
} from './ticketRules';

const item = (fields: object) => eventTicketItem.read({id: 1, ...fields})!;
const section = (title: string, items: object[]) =>
  eventTicketSection.read({title, items: items.map((one, index) => ({id: index + 1, ...one}))})!;

it('tells add-ons from tickets by their section, and takes the newer of two records', () => {
  const sections = [
    section('Seated', [{id: 5}, {id: 6, is_addon: 1}]),
    section('ADDONS', [{id: 7}]),
  ];
  expect(getTicketSectionsWithoutAddons(sections).map(({items}) => items.length)).toEqual([1]);
  const listed = [item({id: 8}), item({id: 6, title: 'old'})];
  expect(getAddonItems(sections, listed).map(({id, title}) => [id, title])).toEqual([
    [8, ''],
    [6, ''],
    [7, ''],
  ]);
});

it('lets the holder of the last ticket give it back', () => {
  expect(isSoldOut(item({current_stock: 0}))).toBe(true);
  expect(isSoldOut(item({current_stock: 0, quantity: 1}))).toBe(false);
  expect(areAllTicketsUnavailable([])).toBe(false);
});

it.each([
  [{quantity: 0}, 0, true],
  [{quantity: 0}, 1, false],
  [{quantity: 3}, 2, true],
  [{quantity: 0, required_ticket_ids: [9]}, 5, true],
  [{quantity: 0, is_stop_sales: 1}, 0, false],
])('says what %j goes with while %d tickets are held', (fields, held, isShown) => {
  const addon = item({id: 30, validation_message: 'With a seat', ...fields});
  expect(shouldShowAddonValidation(addon, [section('Seated', [{quantity: held}])])).toBe(isShown);
});
