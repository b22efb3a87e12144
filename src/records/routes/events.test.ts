import {eventSearch} from './events';

const [first, second] = [
  {id: 1, event_slug: 'regatta'},
  {event_id: 2, slug: 'souq-nights'},
];

it.each([
  ['a record', {events: [first, second]}],
  ['a bare list', [first, second]],
  ['sections', {sections: [{items: [first]}, {title: 'Ads'}, {items: [second]}]}],
])('reads found events from %s', (_, answer) => {
  const found = eventSearch.reply.read(answer);
  expect(found?.events.map(({id, event_slug}) => [id, event_slug])).toEqual([
    [1, 'regatta'],
    [2, 'souq-nights'],
  ]);
});

it('takes an answer without events for a failure', () => {
  expect(eventSearch.reply.read({message: 'Closed'})).toBeUndefined();
});
