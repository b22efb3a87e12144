import {formatCancellationTime} from './formatCancellationTime';

it('names the whole time zone, also where the script engine takes a date apart word by word', () => {
  const moment = '2026-01-06T23:30:00Z';
  const format = new Intl.DateTimeFormat('en-US', {timeZoneName: 'long'});
  const type = 'timeZoneName';
  const zone = format.formatToParts(new Date(moment)).find(part => part.type === type)?.value ?? '';
  // As on an iPhone.
  const [value = ''] = zone.split(' ');
  jest.spyOn(Intl.DateTimeFormat.prototype, 'formatToParts').mockReturnValue([{type, value}]);
  expect(formatCancellationTime(moment)).toContain(`M ${zone}`);
});
