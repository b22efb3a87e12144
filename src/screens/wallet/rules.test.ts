import {normalizeTopupErrorReason} from '@/store/wallet/walletAnalytics';

import {memberNumber} from './family/memberNumber';
import {readTransaction} from './history/readTransaction';
import {getWalletOpenSource} from './home/openSource';
import {toWalletContacts} from './recipient/deviceContacts';
import {typedAmount, typedWholeAmount} from './typedAmount';
import {glassFold} from './visuals/glassFold';
import {fill} from './wording';

it.each([
  ['QAR 12.5', '12.5', '12.'],
  ['QAR 12,', '12.', '12.'],
  ['12,5', '12.5', '12.'],
  ['١٢،٥', '12.5', '12.'],
  ['ر.ق ١٢٫٥', '12.5', '12.'],
  ['ر. 12', '12', '12'],
  ['QAR .5', '.5', '.'],
  ['\u2068ر.ق \u2066.5', '.5', '.'],
  ['1,250.50', '1250.50', '1250.'],
  ['QAR 7a-0', '70', '70'],
  ['QAR', '', ''],
])('reads the typed amount "%s"', (typed, amount, whole) => {
  expect([typedAmount(typed), typedWholeAmount(typed)]).toEqual([amount, whole]);
});

it.each([
  [
    {description: '50.00:Wallet top-up', type: 1, payment_type: 6, ins_date: '2025-04-07 15:05:00'},
    ['+50', 'Wallet top-up', '3:05 PM, 7.4.2025', 'bank-card'],
  ],
  [
    {
      description: '12.5:Gift: from a friend',
      type: 2,
      payment_type: 7,
      ins_date: '2025-11-20 00:30:00',
    },
    ['-12.5', 'Gift: from a friend', '12:30 AM, 20.11.2025', 'gift'],
  ],
  [{description: '1,250.00:Hotel', payment_type: 3}, ['+1,250', 'Hotel', '', 'wallet']],
  [{description: 'Refund 2:order', ins_date: 'soon'}, ['+', 'order', '', 'wallet']],
  [{description: '007'}, ['+7', '', '', 'wallet']],
])('reads the transaction %j', (transaction, expected) => {
  const {signedAmount, wording, date, icon} = readTransaction(transaction);
  expect([signedAmount, wording, date, icon]).toEqual(expected);
});

it('lists each contact once, with the first number that can be read', () => {
  expect(
    toWalletContacts(
      [
        {
          id: 'a',
          givenName: 'Amal',
          familyName: 'Sabri',
          numbers: ['', 'none', '5500 0132', '+97455000133'],
        },
        {id: 'b', familyName: 'Ziad', numbers: ['00966 55 000 0102']},
        {id: 'c', givenName: 'Voicemail', numbers: ['*100#']},
        {numbers: ['٥٥٠٠٠١١١']},
      ],
      'QA',
    ),
  ).toEqual([
    {id: 'a', displayName: 'Amal Sabri', callingCode: '+974', phone: '55000132'},
    {id: 'b', displayName: 'Ziad', callingCode: '+966', phone: '550000102'},
    {id: '55000111-3', displayName: '55000111', callingCode: '+974', phone: '55000111'},
  ]);
});

it.each([
  ['KW', '5500 0132', '+965', '55000132'],
  ['KW', '+974 5500 0132', '+974', '55000132'],
  ['KW', '974 5500 0132', '+974', '55000132'],
  ['IN', '97420 12345', '+91', '9742012345'],
  ['SA', '055 000 7123', '+966', '550007123'],
  // Its 0 belongs to the number.
  ['IT', '06 1234 5678', '+39', '0612345678'],
  ['JM', '(876) 555-0132', '+1', '8765550132'],
])('reads for a customer from %s the contact %s', (country, written, callingCode, phone) => {
  expect(toWalletContacts([{numbers: [written]}], country)).toMatchObject([{callingCode, phone}]);
});

it.each([
  ['+974 5500 0132', 1, '+974', '55000132'],
  ['97455001', 1, '+974', '97455001'],
  ['+966550000102', 2, '+966', '550000102'],
  ['+971550000102', 3, '+', '971550000102'],
  ['55000102', 3, '', '55000102'],
  ['', 1, '+974', ''],
])('splits the member’s phone "%s"', (phone, country_id, callingCode, mobile) => {
  const known = [{id: 2, country_mobile_code: '+966', country_name: '', number_of_digits: 9}];
  expect(memberNumber({id: 1, name: '', phone, country_id}, known)).toEqual({callingCode, mobile});
});

it('folds a glass card', () => {
  expect(glassFold(200, 100, {foldStart: 0.2, foldEnd: {x: 1, y: 0.4}})).toMatchObject({
    wedge: 'M40 0H200V40Z',
    fading: undefined,
  });
  expect(
    glassFold(200, 100, {foldStart: 0, foldStartY: 0.2, foldEnd: {x: 0.5, y: 0.6}}),
  ).toMatchObject({
    wedge: 'M0 20V0H200V50L75 50Z',
    fading: {outline: 'M75 50H200V60L100 60Z', from: 50, to: 60},
  });
});

it('fills a placeholder once, and takes a name as it is', () => {
  expect(fill('{name} got {amount}, {name}', {name: '$& {amount}', amount: 5})).toBe(
    '$& {amount} got 5, {name}',
  );
});

it('names sources and reasons for the events', () => {
  const openings = [
    {source: ' Challenge Screen '},
    {source: '', from_push: true},
    {is_from_deep_link: true},
    undefined,
  ];
  expect(openings.map(params => getWalletOpenSource(params))).toEqual([
    'challenge screen',
    'push',
    'deeplink',
    'other',
  ]);
  const reasons = [' no ', {message: ' ', message_en: 'declined'}, 7, 'x'.repeat(600)];
  expect(reasons.map(reason => normalizeTopupErrorReason(reason))).toEqual([
    'no',
    'declined',
    'unknown',
    'x'.repeat(500),
  ]);
});
