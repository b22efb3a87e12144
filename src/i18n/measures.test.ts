import {isRTL} from '@/device/direction';

import {formatDateTime} from './dates';
import {formatDistance, formatMinutes, formatRating} from './measures';

jest.mock('@/device/direction', () => ({isRTL: jest.fn()}));

const evening = new Date(2026, 8, 1, 18, 5).getTime();

it.each([
  [() => formatRating(4), '4.0', '4.0'],
  [() => formatRating('4.25'), '4.3', '4.3'],
  [() => formatRating(4, {isShort: true}), '4', '4'],
  [() => formatDistance(10.04), '10.0 km', '10.0 كم'],
  [() => formatMinutes(25), '25 min', '25 دقيقة'],
  [() => formatMinutes(5), '5 min', '5 دقائق'],
  [() => formatMinutes('20-30', 'mins'), '20-30 mins', '\u206620-30\u2069 mins'],
  [() => formatMinutes('25-35 min', 'min'), '25-35 min', '\u206825-35 min\u2069'],
  [() => formatMinutes(2, 'days'), '2 days', '2 days'],
  [() => formatDateTime('1990-05-17'), '17 May 1990', '17 مايو 1990'],
  [
    () => formatDateTime(evening, 'dddd MMM DD, YYYY'),
    'Tuesday Sep 01, 2026',
    'الثلاثاء 01 سبتمبر 2026',
  ],
  [() => formatDateTime(evening, 'MMM DD, hh:mm a'), 'Sep 01, 06:05 pm', '01 سبتمبر، 06:05 م'],
  [
    () => formatDateTime(evening, 'h:mm A, D.M.YYYY', 'en'),
    '6:05 PM, 1.9.2026',
    '\u20666:05 PM, 1.9.2026\u2069',
  ],
  [
    () => formatDateTime(new Date(2026, 2, 22, 0, 5).getTime(), 'MMMM Do, YYYY, hh:mm A'),
    'March 22nd, 2026, 12:05 AM',
    '22 مارس 2026، 12:05 ص',
  ],
  [() => formatDateTime('2026-03-13', 'Do'), '13th', '13'],
  [() => formatDateTime(Number.NaN), '', ''],
])('writes %#', (write, english, arabic) => {
  const shown = [false, true].map(rtl => {
    jest.mocked(isRTL).mockReturnValue(rtl);
    return write();
  });
  expect(shown).toEqual([english, arabic]);
});
