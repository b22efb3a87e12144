import {act, renderHook} from '@testing-library/react-native';

import type {AssistantHistoryItem} from '@/records/assistant';

import {
  applyProcessedMessages,
  askQuestion,
  awaitAgain,
  awaitAnswer,
  giveUp,
  NO_CONVERSATION,
  putSpokenRows,
  rowsOf,
  stopAnswer,
} from './conversation';
import {keepShown, rowsOfTurn, turnsOf} from './historyRows';
import type {AssistantMessage} from './messages';
import {useProcessWebSocketHistory} from './useProcessWebSocketHistory';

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

it('keeps the picture of a question, and gives it to no other', () => {
  const shown = rowsFrom([{...asked('this'), image: 'data:,'}]);
  expect(rowsFrom([asked('this')], shown)).toMatchObject([{image: 'data:,'}]);
  expect(rowsFrom([asked('earlier')], shown)[0]).not.toHaveProperty('image');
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

  // Of two searches at a time the second is the first to end: its results keep their place.
  const first: Item = {type: 'loading', component_type: 'products', call_id: '1'};
  const early = rowsFrom([asked('milk'), first, {...found(2), call_id: '2'}]);
  expect(early[2]).toMatchObject({products: [{product_id: 2}]});

  // The first search is the last to end.
  const shops: Item = {...found(), component_type: 'vendors', data: {vendors: [{id: 3}]}};
  const before = rowsFrom([asked('milk'), {type: 'loading'}, found(2), shops]);
  const [, , second] = rowsFrom([asked('milk'), found(1), found(2), shops], before);
  expect(second).not.toHaveProperty('vendors');

  // The server forgets its note of a search that has found nothing.
  const answer = [found(1), says('Here', {id: 'b'}), says('Enjoy', {id: 'c'})];
  const notes = ['vendors', 'products'].map(component_type => ({type: 'loading', component_type}));
  const shown = rowsFrom([asked('milk'), ...notes, ...answer]);
  const [, , enjoy] = keepShown(rowsFrom([asked('milk'), ...answer]), shown);
  expect(enjoy).not.toHaveProperty('products');
});

it.each([
  ['a renamed answer', [asked('q'), says('On'), says('One', {id: 'a-2'})], ['q', 'One']],
  [
    'another answer',
    [asked('q'), says('One', {status: 'completed'}), says('Two', {id: 'b'})],
    ['q', 'One', 'Two'],
  ],
  [
    'the words before a search, and those after it',
    [asked('q'), says('Let me see'), {type: 'loading'}, says('Here', {id: 'a-2'})],
    ['q', 'Let me see', 'Here'],
  ],
  [
    'answers without ids',
    [
      asked('q'),
      says('One', {id: undefined, status: 'completed'}),
      says('Two', {id: undefined, status: 'completed'}),
    ],
    ['q', 'One', 'Two'],
  ],
  [
    'answers without ids or statuses, below the results of two searches',
    [
      asked('q'),
      ...['<b>1</b>', '<b>2</b>'].map(data => ({type: 'component', component_type: 'html', data})),
      says('One', {id: undefined}),
      says('Two', {id: undefined}),
    ],
    ['q', '', 'One', 'Two'],
  ],
  [
    'the words before and after a late result',
    [
      asked('q'),
      ...['slow', 'fast'].map(call_id => ({type: 'loading', component_type: 'html', call_id})),
      {type: 'component', component_type: 'html', call_id: 'fast', data: '<b>1</b>'},
      says('One'),
      {type: 'component', component_type: 'html', call_id: 'slow', data: '<b>2</b>'},
      says('Two', {id: 'b'}),
    ],
    ['q', '', 'One', 'Two'],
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

it('shows a question once that the server writes down in its own words, and keeps any other', () => {
  const first = [asked('Pizza, please'), says('One')];
  const shows = (talk: typeof NO_CONVERSATION, more: Item[], ...texts: string[]) => {
    const rows = rowsFrom([...first, ...more]);
    // What has come before stays the same objects.
    const told = [...talk.delivered, ...rows.slice(talk.delivered.length)];
    const next = applyProcessedMessages(talk, told);
    expect(textsOf(rowsOf(next))).toEqual(['Pizza, please', 'One', ...texts]);
    return next;
  };
  const heard = applyProcessedMessages(
    askQuestion(NO_CONVERSATION, 'piza'),
    rowsFrom(first.slice(0, 1)),
  );
  let talk = shows(heard, []);
  shows(askQuestion(talk, 'Pizza, please'), [asked('Pizza, please')], 'Pizza, please', '');
  talk = shows(stopAnswer(askQuestion(talk, 'lost')), [], 'lost');
  for (const next of [askQuestion(talk, 'cola'), awaitAnswer(talk)]) {
    shows(next, [asked('A cola'), says('Two')], 'lost', 'A cola', 'Two');
  }
  // It had arrived after all.
  shows(askQuestion(talk, 'cola'), [asked('lost')], 'lost', 'cola', '');

  // After a reconnect all rows are others.
  const whole = says('One', {id: 'b', status: 'completed'});
  talk = applyProcessedMessages(heard, rowsFrom([{...first[0], id: 'c'}, whole]));
  expect(textsOf(rowsOf(talk))).toEqual(['Pizza, please', 'One']);
  // The conversation's past comes after its next question.
  const early = askQuestion(NO_CONVERSATION, 'cola');
  for (const past of [
    [asked('q'), whole],
    // The chat was left in the middle of it.
    [asked('q'), says('Half an')],
    [asked('q'), whole, ...first],
  ]) {
    const shown = rowsOf(applyProcessedMessages(early, rowsFrom(past)));
    expect(textsOf(shown)).toEqual([...past.map(({content}) => content), 'cola', '']);
  }
});

it('keeps the first words of a call before all that is written later', () => {
  const spoken = (id: string, role: AssistantMessage['role'], _internalId: number) =>
    ({id, role, content: id, _internalId}) as const;
  const [question, answer] = [spoken('said', 'user', 7e9), spoken('heard', 'assistant', 8e9)];
  // The customer's own words are written down last.
  let talk = putSpokenRows(putSpokenRows(NO_CONVERSATION, [answer]), [question, answer]);
  // What is asked aloud afterwards has a place for its answer.
  expect(textsOf(rowsOf(awaitAnswer(talk)))).toEqual(['said', 'heard', '']);
  const answered = applyProcessedMessages(awaitAnswer(talk), rowsFrom([says('One')]));
  expect(textsOf(rowsOf(answered))).toEqual(['said', 'heard', 'One']);
  talk = applyProcessedMessages(askQuestion(talk, 'q'), rowsFrom([asked('q'), says('One')]));
  expect(textsOf(rowsOf(talk))).toEqual(['said', 'heard', 'q', 'One']);

  // A call may begin in the middle of an answer, below a search that is forgotten later.
  const search: Item = {type: 'loading', component_type: 'html', content: 'Looking'};
  talk = applyProcessedMessages(askQuestion(NO_CONVERSATION, 'q'), rowsFrom([asked('q'), search]));
  talk = putSpokenRows(talk, [question, answer]);
  expect(textsOf(rowsOf(talk))).toEqual(['q', 'Looking', 'said', 'heard']);
  talk = applyProcessedMessages(talk, rowsFrom([asked('q'), asked('r'), says('Two')]));
  expect(textsOf(rowsOf(talk))).toEqual(['q', 'said', 'heard', 'r', 'Two']);
});

it('leaves nothing of a card that never comes, but the words in its place, until it is asked for again', () => {
  const notes = ['products', 'silent'].map((component_type, index): Item => ({
    id: `n${index}`,
    type: 'loading',
    component_type,
    content: 'Looking',
  }));
  const talk = applyProcessedMessages(NO_CONVERSATION, rowsFrom([asked('q'), ...notes]));
  expect(textsOf(rowsOf(talk))).toEqual(['q', 'Looking', 'Looking']);
  expect(textsOf(rowsOf(giveUp(talk)))).toEqual(['q']);
  expect(textsOf(rowsOf(awaitAgain(giveUp(talk))))).toEqual(['q', 'Looking', 'Looking']);
  const unheard = giveUp(askQuestion(giveUp(talk), 'r'));
  expect(textsOf(rowsOf(awaitAgain(unheard)))).toEqual(['q', 'r', '']);
  // What was asked aloud may never be written down.
  const spoken = applyProcessedMessages(awaitAnswer(NO_CONVERSATION), rowsFrom(notes));
  expect(textsOf(rowsOf(awaitAgain(giveUp(spoken))))).toEqual(['Looking', 'Looking']);
  const told = rowsFrom([asked('q'), ...notes.slice(0, 1), says('No pizza')]);
  expect(textsOf(rowsOf(giveUp(applyProcessedMessages(talk, told))))).toEqual(['q', 'No pizza']);
  const next = rowsFrom([asked('q'), ...notes, asked('r'), says('Here')]);
  expect(textsOf(rowsOf(applyProcessedMessages(talk, next)))).toEqual(['q', 'r', 'Here']);
});

it('takes an answer for whole once it is over, but for one that the server calls unfinished', () => {
  jest.useFakeTimers();
  const hand = jest.fn<void, [AssistantMessage[]]>();
  const statuses = () => {
    act(() => jest.advanceTimersByTime(1000));
    return hand.mock.lastCall?.[0].flatMap(({status}) => status ?? []);
  };
  const last = says('Three', {id: 'b', status: 'in_progress'});
  const talk = [asked('q'), says('One'), asked('r'), {type: 'loading'}, says('Two'), last];
  const history = talk as AssistantHistoryItem[];
  const {rerender} = renderHook(
    (isAnswered: boolean) => useProcessWebSocketHistory({history, isAnswered}, hand),
    {initialProps: false},
  );
  expect(statuses()).toEqual(['completed', 'streaming', 'streaming']);
  // Somebody sets the phone's clock back.
  jest.setSystemTime(Date.now() - 3_600_000);
  rerender(true);
  expect(statuses()).toEqual(['completed', 'completed', 'streaming']);
  // Once something else is said aloud, it is as whole as before: there is nothing to hand on.
  rerender(false);
  expect(statuses()).toEqual(['completed', 'completed', 'streaming']);
  expect(hand).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
