import {createAppStore} from '@/store/store';

import {forgetReturned, returnMessage, selectChatDraft, setChatDraft} from './chatDraftsSlice';

it('brings unsent messages back in their order, and takes out those that have arrived after all', () => {
  const {store} = createAppStore();
  const session_id = 'chat1';
  const draft = () => selectChatDraft(store.getState(), session_id);
  const messages = ['No fries', 'No', 'And no drink'];
  const sent = messages.map((message, at) => ({message, at, known: []}));
  store.dispatch(setChatDraft({session_id, text: 'By the way'}));

  [0, 2, 1].forEach(at => store.dispatch(returnMessage({session_id, sent: sent[at]!})));
  expect(draft().text).toBe('No fries\nNo\nAnd no drink\nBy the way');
  const [first, second, third] = draft().returned;
  store.dispatch(forgetReturned({session_id, sent: second!}));
  expect(draft().text).toBe('No fries\nAnd no drink\nBy the way');
  [third, first].forEach(one => store.dispatch(forgetReturned({session_id, sent: one!})));
  // The same words typed again would else be taken out with each new item.
  expect(draft()).toEqual({text: 'By the way', returned: []});
});
