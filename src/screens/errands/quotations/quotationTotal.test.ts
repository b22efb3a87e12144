import {serviceQuotation} from '@/records/errand';

import {quotationTotal} from './quotationTotal';

const BREAD = {id: 'bread', quantity: 2, unit_price: '4.50'};

it.each([
  ['adds lines, and units where a line has no price', {total_price: 'QAR 12'}, 26],
  ['has no sum with a line of unknown price', {total_price: 'on request'}, undefined],
  ['has no sum with an unknown number of units', {unit_price: 3}, undefined],
])('%s', (_, other, total) => {
  const items = [BREAD, {id: 7, ...other}];
  const offer = serviceQuotation.read({id: 1, items, delivery_charge: 5})!;
  expect(quotationTotal(offer, ['bread', 7]).total).toBe(total);
});

it('gives a quotation back as it came, only with the choice marked', () => {
  const milk = {id: 7, quantity: '1', item_image: null};
  const sent = {id: 1, valid_until: null, items: [BREAD, milk]};
  const {selected_quotation} = quotationTotal(serviceQuotation.read(sent)!, ['bread']);
  const items = [
    {...BREAD, selected: true},
    {...milk, selected: false},
  ];
  expect(selected_quotation).toStrictEqual({...sent, items});
});
