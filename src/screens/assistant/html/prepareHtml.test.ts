import {readFont} from '@/device/fonts/readFont';

import {prepareMovaroAiHtmlAsync} from './prepareHtml';

jest.mock('@/device/fonts/readFont', () => ({readFont: jest.fn()}));
const files = jest.mocked(readFont);

it('makes a page of what the assistant sends, and reads each face once', async () => {
  expect(await prepareMovaroAiHtmlAsync({no: 'text'})).toBe('');
  expect(await prepareMovaroAiHtmlAsync(' \n')).toBe('');

  files.mockRejectedValue(new Error('no such file'));
  const bare = await prepareMovaroAiHtmlAsync('<b>Hi</b>', {direction: 'rtl'});
  expect(bare).toMatch(/^<!doctype html><html dir="rtl"><head>.*<\/head><body><b>Hi<\/b><\/body>/s);
  expect(bare).not.toContain('@font-face');

  files.mockReset().mockResolvedValue('AAAA');
  const whole = await prepareMovaroAiHtmlAsync('<html><HEAD></HEAD>$& text</html>');
  expect(whole).toMatch(/^<html><HEAD><style .*<\/style><\/HEAD>\$& text<\/html>$/s);
  expect(whole.match(/url\(data:font\/opentype;base64,AAAA\)/g)).toHaveLength(2);
  await prepareMovaroAiHtmlAsync('again');
  expect(files).toHaveBeenCalledTimes(2);
});
