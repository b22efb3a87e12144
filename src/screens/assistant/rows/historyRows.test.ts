import type {AssistantHistoryItem} from '@/records/assistant';

import {
  applyProcessedMessages,
  askQuestion,
  awaitAnswer,
  giveUp,
  NO_CONVERSATION,
  putSpokenRows,
  rowsOf,
  stopAnswer,
} from './conversation';
import {keepShown, rowsOfTurn, turnsOf} from './historyRows';
import type {AssistantMessage} from './messages';

type Item = Partial<AssistantHistoryItem>;
const asked = (content: string): Item => ({id: content, type: 'message', role: 'user', content});
const says = (content: string, more: Item = {}): Item => ({
  id: 'a-1',
  type: 'message',
  role: 'assistant',
  content,
  ...more,
});
const rowsFrom = (items: Item[], shown: AssistantMessage[] = []) =>
  turnsOf(items as AssistantHistoryItem[])
    .map((turn, number) => rowsOfTurn(turn, number))
    .flatMap(rows => keepShown(rows, shown.slice(-rows.length)));
const textsOf = (rows: AssistantMessage[]) => rows.map(({content}) => content);

it('keeps an answer in one row, from its note over its card to its last word', () => {
  const note: Item = {id: 'n', type: 'loading', component_type: 'products', call_id: 'c'};
  const card: Item = {...note, type: 'component', data: {products: [{product_id: 1}]}};
  const steps: [Item[], object][] = [
    [[note], {status: 'loading', products: [], hasProductsComponent: true}],
    [[card], {products: [{product_id: 1}], hasProductsComponent: false}],
    [[card, says('Two', {status: 'in_progress'})], {content: 'Two', status: 'streaming'}],
    // The server has renamed the answer, and no longer repeats the card.
    [[says('Two pizzas', {id: 'a-2', status: 'completed'})], {products: [{product_id: 1}]}],
  ];
  let rows: AssistantMessage[] = [];
  for (const [items, expected] of steps) {
    rows = rowsFrom([asked('pizza'), ...items], rows);
    expect(rows).toHaveLength(2);
    expect(rows[1]).toMatchObject({_internalId: 1001, ...expected});
  }
  expect(rows[1]).toMatchObject({id: 'a-2', content: 'Two pizzas', status: 'completed'});
});

it('shows the results of each search of one answer', () => {
  const found = (...ids: number[]): Item => ({
    id: `found ${ids.join()}`,
    type: 'component',
    component_type: 'products',
    data: {products: ids.map(product_id => ({product_id}))},
  });
  // Their notes have gone: the server puts each card in its note's place.
  const silent: Item = {id: 's', type: 'component', component_type: 'silent', data: {}};
  const rows = rowsFrom([asked('milk'), silent, found(1), found(2), found(), says('Here')]);
  expect(rows).toMatchObject([
    {role: 'user'},
    {products: [{product_id: 1}]},
    {products: [{product_id: 2}], content: 'Here'},
  ]);
});

it.each([
  ['a renamed answer', [asked('q'), says('On'), says('One', {id: 'a-2'})], ['q', 'One']],
  [
    'another answer',
    [asked('q'), says('One', {status: 'completed'}), says('Two', {id: 'b'})],
    ['q', 'One', 'Two'],
  ],
  [
    'an answer of an earlier turn',
    [asked('q'), says('One'), asked('r'), says('Two')],
    ['q', 'One', 'r', 'Two'],
  ],
  [
    'notes and commands',
    [asked('Invoking'), says('Invoking search'), {type: 'action'}],
    ['Invoking'],
  ],
])('tells %s', (_, items, texts) => {
  expect(textsOf(rowsFrom(items))).toEqual(texts);
});

it('shows a question at once and once, and nothing more of a stopped answer', () => {
  let talk = askQuestion(NO_CONVERSATION, 'q');
  const shows = (...texts: string[]) => expect(textsOf(rowsOf(talk))).toEqual(texts);
  shows('q', '');
  // A delivery that does not know it yet must not take it away.
  talk = applyProcessedMessages(talk, []);
  shows('q', '');
  talk = applyProcessedMessages(talk, rowsFrom([asked('q'), says('One')]));
  shows('q', 'One');
  talk = stopAnswer(talk);
  talk = applyProcessedMessages(talk, rowsFrom([asked('q'), says('One two')]));
  shows('q', 'One');
  talk = askQuestion(talk, 'r');
  shows('q', 'One', 'r', '');
});

it('shows the next question once when the server has never repeated the last', () => {
  let talk = applyProcessedMessages(NO_CONVERSATION, rowsFrom([asked('q'), says('One')]));
  talk = stopAnswer(askQuestion(talk, 'lost'));
  talk = askQuestion(talk, 'again');
  const all = [asked('q'), says('One'), asked('again'), says('Two', {id: 'b'})];
  talk = applyProcessedMessages(talk, rowsFrom(all));
  const rows = rowsOf(talk);
  expect(textsOf(rows)).toEqual(['q', 'One', 'lost', 'again', 'Two']);
  expect(new Set(rows.map(({_internalId}) => _internalId)).size).toBe(5);
});

it('keeps the first words of a call before all that is written later', () => {
  const spoken = (id: string, role: AssistantMessage['role'], _internalId: number) =>
    ({id, role, content: id, _internalId}) as const;
  const [question, answer] = [spoken('said', 'user', 7e9), spoken('heard', 'assistant', 8e9)];
  // The customer's own words are written down last.
  let talk = putSpokenRows(putSpokenRows(NO_CONVERSATION, [answer]), [question, answer]);
  // What is asked aloud afterwards has a place for its answer.
  expect(textsOf(rowsOf(awaitAnswer(talk)))).toEqual(['said', 'heard', '']);
  talk = applyProcessedMessages(askQuestion(talk, 'q'), rowsFrom([asked('q'), says('One')]));
  expect(textsOf(rowsOf(talk))).toEqual(['said', 'heard', 'q', 'One']);
});

it('leaves nothing of a card that never comes', () => {
  const notes = ['products', 'silent'].map((component_type, index): Item => ({
    id: `n${index}`,
    type: 'loading',
    component_type,
    content: 'Looking',
  }));
  const talk = applyProcessedMessages(NO_CONVERSATION, rowsFrom([asked('q'), ...notes]));
  expect(textsOf(rowsOf(talk))).toEqual(['q', 'Looking', 'Looking']);
  expect(textsOf(rowsOf(giveUp(talk)))).toEqual(['q']);
});
