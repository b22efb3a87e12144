import {act, renderHook} from '@testing-library/react-native';

import type {AssistantHistoryItem} from '@/records/assistant';

import {useWaiting} from './useWaiting';

const question = {type: 'message', role: 'user', content: 'pizza'};
const words = {type: 'message', role: 'assistant', content: 'Let me look.'};
const search = {type: 'loading', component_type: 'products'};
const card = {type: 'component', component_type: 'products', data: {}};
const command = {type: 'action', action: 'clear_cart'};

it.each<[string, AssistantHistoryItem[], seconds: number, outcome: string]>([
  ['ends with words', [words], 4, 'over'],
  ['ends with a card', [words, search, card], 4, 'over'],
  ['ends with a command', [command], 4, 'over'],
  ['goes on after its first words', [words, search], 15, 'awaited'],
  ['never brings what it looks for', [words, search], 21, 'failed'],
  ['looks for flights', [words, {...search, component_type: 'flights'}], 45, 'awaited'],
  ['never finds hotels', [words, {...search, component_type: 'hotels'}], 61, 'failed'],
  ['never begins', [], 21, 'failed'],
])('an answer that %s, without a word that it is over', (_, answer, seconds, outcome) => {
  jest.useFakeTimers();
  let end = 'over';
  const ends = {onPause: () => {}, onGiveUp: () => (end = 'failed')};
  const before = [question, {...words}];
  const {result, rerender} = renderHook(
    ({history}: {history: AssistantHistoryItem[]}) => useWaiting(history, false, ends),
    {initialProps: {history: before}},
  );
  act(() => result.current.begin());
  for (let entries = 0; entries <= answer.length; entries += 1) {
    rerender({history: [...before, question, ...answer.slice(0, entries)]});
    // The first words may be followed by a long silence: then the answer is awaited once more.
    act(() => jest.advanceTimersByTime(entries < answer.length ? 5000 : seconds * 1000));
  }
  expect(result.current.isWaiting ? 'awaited' : end).toBe(outcome);
  jest.useRealTimers();
});
