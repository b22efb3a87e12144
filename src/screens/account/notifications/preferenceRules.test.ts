import {preference} from '@/records/customer';
import {list} from '@/records/shape';

import {buildPermissionSnapshot, resolveKind} from './preferenceRules';

it('tells the kinds apart by the first word that fits', () => {
  const kinds = ['SMS status', 'Push notifications', 'Order status', 'WhatsApp', 'Letters'];
  expect(kinds.map(name => resolveKind({id: 1, name, description: ''}))).toEqual([
    'sms',
    'push',
    'order',
    'whatsapp',
    'other',
  ]);
});

it('reports what is allowed, of one kind the later answer', () => {
  const preferences = list(preference).read([
    {id: 1, name: 'Push notifications', status: 1},
    {id: 2, name: 'Push for news', status: 0},
    {id: 3, name: ' Letters & cards! ', status: 1},
    {id: 4, name: null},
    null,
  ])!;
  expect(buildPermissionSnapshot(preferences)).toEqual({
    promotional_notifications: false,
    letters_cards: true,
    preference_4: false,
  });
});
