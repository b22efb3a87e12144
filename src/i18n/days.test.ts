import {formatDateTime} from './dates';
import {readDay} from './days';

it.each([
  ['1990-05-17', '1990-05-17'],
  // The day is written first, whatever moment and zone follow.
  ['1990-05-17T23:30:00.000+03:00', '1990-05-17'],
  ['1990-02-31', null],
  ['0000-00-00', null],
  ['17/05/1990', null],
  ['', null],
  [null, null],
])('reads %s as %s', (text, day) => {
  expect(readDay(text)).toBe(day);
});

it('shows the day itself in every time zone', () => {
  const zone = process.env.TZ;
  for (const TZ of ['Pacific/Kiritimati', 'Pacific/Pago_Pago']) {
    process.env.TZ = TZ;
    expect(formatDateTime('1990-05-17')).toBe('17 May 1990');
  }
  process.env.TZ = zone;
});

it('makes each name only once, because a phone takes milliseconds for it', () => {
  formatDateTime('2026-03-05', 'dddd, D MMMM');
  const made = jest.spyOn(Date.prototype, 'toLocaleDateString');
  expect(formatDateTime('2026-03-12', 'dddd, D MMMM')).toBe('Thursday, 12 March');
  expect(made).not.toHaveBeenCalled();
  made.mockRestore();
});
