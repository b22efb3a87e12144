import {isRTL} from '@/device/direction';

import {currencyFormatter, formatCurrency, readMoney, twoDecimals} from './money';

jest.mock('@/device/direction', () => ({isRTL: jest.fn()}));

const market = currencyFormatter(undefined);

it.each([
  [() => formatCurrency(12.5), 'QAR\u00A012.5'],
  [() => formatCurrency('120'), 'QAR\u00A0120'],
  [() => formatCurrency('1,250.50'), 'QAR\u00A01,250.5'],
  [() => formatCurrency(1234.567), 'QAR\u00A01,234.57'],
  [() => formatCurrency(99.999), 'QAR\u00A0100'],
  [() => formatCurrency(1.005), 'QAR\u00A01.01'],
  [() => formatCurrency(0.05, 'QR'), 'QR\u00A00.05'],
  [() => formatCurrency(1234.5, 'QAR', {cents: true}), 'QAR\u00A01,234.50'],
  [() => formatCurrency(12, 'QAR', {cents: 'ifAny'}), 'QAR\u00A012'],
  [() => formatCurrency(7.5, 'QAR', {cents: 'ifAny'}), 'QAR\u00A07.50'],
  [() => formatCurrency(12, 'KWD', {cents: true}), 'KWD\u00A012.00'],
  [() => currencyFormatter('KWD').currency(1234.5675), 'KWD\u00A01,234.568'],
  [() => market.currency(), 'QAR\u00A00'],
  [() => market.withoutCurrency(1234.5678), '1,234.568'],
  [() => market.spaceSeparated(1234567.5), '1 234 567.5', '1234567.5'],
  [() => market.off(5), '-QAR\u00A05', '\u2066-QAR\u00A05\u2069'],
  [() => market.off('1,250'), '-QAR\u00A01,250', '\u2066-QAR\u00A01,250\u2069'],
  [() => market.percentage(12.5), '-13%', '\u2066-13%\u2069'],
  [
    () => formatCurrency(12, 'QAR', {cents: true, codeLast: true}),
    '12.00\u00A0QAR',
    '\u206612.00\u00A0QAR\u2069',
  ],
  [() => twoDecimals(1234.5), '1234.50'],
])('writes %# as %s', (write, english, arabic = english) => {
  const shown = [false, true].map(rtl => {
    jest.mocked(isRTL).mockReturnValue(rtl);
    return write();
  });
  expect(shown).toEqual([english, arabic]);
});

it.each([
  ['QR 15', 15],
  ['1,250.50', 1250.5],
  ['-QAR 5', -5],
  ['١٢٫٥ ر.ق.', 12.5],
  ['0.00', 0],
  ['on request', undefined],
  [null, undefined],
])('reads %s', (text, expected) => {
  expect(readMoney(text)).toBe(expected);
});
