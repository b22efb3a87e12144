import {shiftMonth, weeksOf} from '@/i18n/days';
import type {PearlLabel} from '@/records/pearlsClub';
import {
  resolveBgColors,
  resolveProgressColors,
  shadeHex,
} from '@/screens/pearls/look/gradientStops';

import {formatPearlBannerTitle, resolveCanEarnBannerCopy} from './banners/offerRules';
import {resolveLabel} from './resolveLabel';

it.each<[PearlLabel | undefined, string]>([
  ['', ''],
  [{en: 'Join', ar: 'انضم'}, 'Join'],
  [{en: '', ar: 'انضم'}, 'انضم'],
  [{en: '', label: 'Label'}, 'Fallback'],
  [{label: ''}, ''],
  [undefined, 'Fallback'],
])('reads the label %p', (value, shown) => {
  expect(resolveLabel(value, 'Fallback')).toBe(shown);
});

it('puts the count into a banner, or closes its gap', () => {
  expect(formatPearlBannerTitle('Earn {pearls_count} pearls', 0)).toBe('Earn 0 pearls');
  expect(formatPearlBannerTitle('Earn {pearls_count} pearls')).toBe('Earn pearls');
  const blank = {title: '{pearls_count}', description: ' ', image: ' '};
  expect(resolveCanEarnBannerCopy(blank)).toBeUndefined();
});

it('makes gradients of single colours', () => {
  expect(resolveBgColors(['#C95909'])).toEqual(['#ad4d08', '#C95909', '#ad4d08']);
  expect(resolveProgressColors(['#D87D5C'])).toEqual(['#D87D5C', '#e29e85']);
  expect(resolveBgColors([])).toEqual(['#F5E6D8', '#EDE4DC']);
  expect([shadeHex('#abc', -0.14), shadeHex('#11223344', 0.5)]).toEqual(['#92a1af', '#11223344']);
});

it('knows leap days and the turn of the year', () => {
  expect(weeksOf('2024-02-10').at(-1)?.slice(3, 6)).toEqual(['2024-02-28', '2024-02-29', null]);
  expect(weeksOf('2023-02-10').flat().findLast(Boolean)).toBe('2023-02-28');
  expect([shiftMonth('2024-01-31', -1), shiftMonth('2023-12-31', 2)]).toEqual([
    '2023-12-01',
    '2024-02-01',
  ]);
});
