import {buildPermissionSnapshot, resolveKind} from './preferenceRules';

it('tells the kinds apart by the first word that fits', () => {
  const kinds = ['SMS status', 'Push notifications', 'Order status', 'WhatsApp', 'Letters'];
  expect(kinds.map(name => resolveKind({id: 1, name}))).toEqual([
    'sms',
    'push',
    'order',
    'whatsapp',
    'other',
  ]);
});

it('reports what is allowed, of one kind the later answer', () => {
  const preferences = [
    {id: 1, name: 'Push notifications', status: 1} as const,
    {id: 2, name: 'Push for news', status: 0} as const,
    {id: 3, name: ' Letters & cards! ', status: 1} as const,
    {id: 4},
  ];
  expect(buildPermissionSnapshot(preferences)).toEqual({
    promotional_notifications: false,
    letters_cards: true,
    preference_4: false,
  });
});
