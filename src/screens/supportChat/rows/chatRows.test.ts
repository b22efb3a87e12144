import {supportChatItem} from '@/records/supportChat';

import {eventText, formatTimeToAMPM, toRows} from './chatRows';

const addresses = new Map([
  ['a.jpg', 'https://files/a'],
  ['X.MOV', 'https://files/x'],
]);
const rowsOf = (...items: object[]) =>
  toRows(
    items.map((item, index) => ({...supportChatItem.read(item)!, _id: `m${index}`})),
    {sessionId: 's1', addresses},
  );

it.each([
  [
    {type: 'message', message: 'Hi'},
    {kind: 'text', text: 'Hi', isOwn: true},
  ],
  [
    {type: 'message', fromBot: 1},
    {kind: 'text', isOwn: false, fromBot: true},
  ],
  [
    {type: 'message', file: 'a.jpg', user: {role: 'agent'}},
    {kind: 'image', isOwn: false},
  ],
  [
    {type: 'other', file: 'X.MOV'},
    {kind: 'video', address: 'https://files/x'},
  ],
  [
    {type: 'event', customerMessage: 'Joined'},
    {kind: 'event', text: 'Joined'},
  ],
])('draws %j', (item, row) => {
  expect(rowsOf(item)).toMatchObject([row]);
});

it('leaves out what has nothing to show, and sorts by either kind of time', () => {
  const rows = rowsOf(
    {type: 'message', sent_at: '2026-01-01T00:00:00Z'},
    {type: 'event'},
    {type: 'message', file: 'unknown.jpg'},
    {type: 'message', sentAt: {seconds: 5}, sent_at: '2027-01-01T00:00:00Z'},
  );

  expect(rows.map(({id}) => id)).toEqual(['m3', 'm0']);
});

it('tells times in twelve hours', () => {
  const at = (hour: number, minute: number) => new Date(2026, 2, 4, hour, minute).getTime();

  expect([at(0, 5), at(12, 0)].map(formatTimeToAMPM)).toEqual(['12:05 AM', '12:00 PM']);
  expect(eventText('{{date}} {{time}} {{date}}', at(15, 7))).toMatch(
    /^Mar 4, 2026 3:07\sPM {{date}}$/,
  );
});
