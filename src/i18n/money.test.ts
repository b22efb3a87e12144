import {currencyFormatter, formatCurrency, readMoney, twoDecimals} from './money';

const english = currencyFormatter(undefined, false);

it.each([
  [formatCurrency(12.5), 'QAR\u00A012.5'],
  [formatCurrency('120'), 'QAR\u00A0120'],
  [formatCurrency(1234.567), 'QAR\u00A01,234.57'],
  [formatCurrency(99.999), 'QAR\u00A0100'],
  [formatCurrency(1.005), 'QAR\u00A01.01'],
  [formatCurrency(0.05, 'QR'), 'QR\u00A00.05'],
  [currencyFormatter('KWD', false).currency(1234.5675), 'KWD\u00A01,234.568'],
  [english.currency(), 'QAR\u00A00'],
  [english.withoutCurrency(1234.5678), '1,234.568'],
  [english.spaceSeparated(1234567.5), '1 234 567.5'],
  [currencyFormatter('', true).spaceSeparated(1234567.5), '1234567.5'],
  [english.off(5), '-QAR\u00A05'],
  [english.percentage(12.5), '-13%'],
  [english.percentage(33.3), '-33%'],
  [twoDecimals(1234.5), '1234.50'],
])('writes %s', (written, expected) => {
  expect(written).toBe(expected);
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
