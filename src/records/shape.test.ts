import {listing, unread} from './common';
import {listedProduct, product} from './product';
import * as s from './shape';

const line = s.record({id: s.needed(s.number), name: s.text});
const page = listing('data', {data: s.orElse(s.record({lines: s.list(line)}), {})});

it.each<[string, s.AnyShape, unknown, unknown]>([
  ['a number as text', s.text, 55000102, '55000102'],
  ['a record as text', s.text, {en: 'No'}, undefined],
  ['a text as number', s.number, '12.50', 12.5],
  ['an empty text as number', s.number, ' ', undefined],
  ['true as number', s.number, true, undefined],
  ['"1" as yes', s.boolean, '1', true],
  ['"0" as no', s.flag, '0', 0],
  ['7 as yes or no', s.boolean, 7, undefined],
  ['"2" as one of 1 and 2', s.oneOf(1, 2), '2', 2],
  ['a list with unreadable entries', s.list(line), [null, {id: 1}, {name: 'x'}, 7], [{id: 1}]],
  ['a list that counts only as a whole', s.wholeList(line), [{id: 1}, 7], undefined],
  ['a record as list', s.list(line), {}, undefined],
  ['a list as record', line, [], undefined],
  ['null and unknown fields', line, {id: 1, name: null, a: 2, b: null}, {id: 1, a: 2}],
  ['a field of the wrong kind', line, {id: 1, name: ['x']}, {id: 1}],
  ['an empty needed text', s.record({token: s.needed(s.text)}), {token: ''}, undefined],
  ['a fallback', s.record({lines: s.orElse(s.list(line), [])}), {lines: 3}, {lines: []}],
  [
    'an absent field whose fallback is converted',
    s.record({count: s.converted(s.orElse(s.list(line), []), lines => lines.length)}),
    {},
    {count: 0},
  ],
  ['a null that is kept', s.record({pro: s.nullable(line)}), {pro: null}, {pro: null}],
  ['a table', s.table(s.text), {a: 'A', b: null, c: {}}, {a: 'A'}],
  ['the second choice', s.either(line, s.text), 'plain', 'plain'],
  ['JSON in a text', s.jsonText(line), '{"id":"4"}', {id: 4}],
  ['broken JSON', s.jsonText(line), '{"id', undefined],
  ['a range of minutes', s.minutes, '25-35 min', '25-35 min'],
  ['a product without any id', product, {name_english: 'Tea'}, undefined],
  [
    'a product whose place in a list has an id of its own',
    s.converted(listedProduct, ({id, product_id}) => ({id, product_id})),
    {id: 5, product_id: 7},
    {id: 7, product_id: 7},
  ],
])('reads %s', (_, shape, sent, read) => {
  expect(shape.read(sent)).toStrictEqual(read);
});

it.each<[string, s.AnyShape, forms: unknown[], read: unknown]>([
  ['an amount', s.money, [1450, '1,450.00', 'QAR 1,450', '١٬٤٥٠', '1450 QAR'], 1450],
  ['no amount', s.money, ['', 'free', true, {amount: 3}], undefined],
  ['no colour', s.colour, ['F0502A', '#12', 'Red', '', 7, null], undefined],
  ['a colour among blanks', s.colour, [' #F0502A', '#F0502A\n'], '#F0502A'],
  ['a colour of three numbers', s.colour, ['rgba(1, 2, 3, .5)', 'rgb(1 2 3 / .5)'], '#01020380'],
  ['no count', s.count, [-1, 55000102, 1e21, 'many'], undefined],
  ['minutes', s.minutes, [25, '25'], 25],
  ['a yes of any value', s.truthy, [1, 2, 'open', 'true', {}, []], true],
  ['its no', s.truthy, [0, '0', 'false', '', false], false],
  ['neither', s.truthy, [undefined, null], undefined],
  ['an answer that nobody reads', unread, [undefined, true, [], [1], {}, 'OK'], {}],
  ['its refusal', unread, [false, 0], undefined],
  ['a page without entries', page, [{}, {data: null}, {data: []}, {data: {}}], {data: {}}],
  ['words in its place', page, [{message: 'Closed'}, {data: 'Closed'}], undefined],
])('reads every form of %s', (_, shape, forms, read) => {
  expect(forms.map(form => shape.read(form))).toStrictEqual(forms.map(() => read));
});

it('keeps ids as they came, and takes both their types for the same', () => {
  const ids = [7, '007', '1153199634212345678'];
  expect(ids.map(one => s.id.read(one))).toStrictEqual(ids);
  expect(
    [
      [7, '7'],
      [7, '007'],
      [undefined, undefined],
    ].map(([one, other]) => s.isSameId(one, other)),
  ).toEqual([true, false, false]);
});
