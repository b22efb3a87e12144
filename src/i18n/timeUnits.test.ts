import {textTable} from '@dev-backend/texts/textTable';

import {isRTL} from '@/device/direction';

import {ar} from './ar';
import {countOf} from './timeUnits';

jest.mock('@/device/direction', () => ({isRTL: jest.fn()}));

it.each([
  ['en', 1, 'day', '1 day'],
  ['en', 13, 'day', '13 days'],
  ['en', 2, 'hour', '2 hours'],
  ['ar', 2, 'hour', 'ساعتان'],
  ['ar', 3, 'day', '3 أيام'],
  ['ar', 13, 'day', '13 يوم'],
  ['ar', 10, 'hour', '10 ساعات'],
  ['ar', 11, 'hour', '11 ساعة'],
  ['ar', 5, 'minute', '5 دقائق'],
  ['ar', 45, 'minute', '45 دقيقة'],
] as const)('counts in %s %d × %s as "%s"', (language, count, unit, told) => {
  jest.mocked(isRTL).mockReturnValue(language === 'ar');
  const texts = {...textTable.keys[language], ...(language === 'ar' && ar)};
  expect(countOf(count, unit, (key, english) => String(texts[key] ?? english))).toBe(told);
});
