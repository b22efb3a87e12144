import * as downloads from '@/device/downloads';
import * as links from '@/device/links';

import {downloadFile, downloadPdf} from './downloadFile';

jest.mock('@/device/downloads', () => ({
  fetchFile: jest.fn(),
  openFile: jest.fn(),
  discardFile: jest.fn(),
}));
jest.mock('@/device/links', () => ({openOutside: jest.fn(), canOpenOutside: jest.fn()}));

const {fetchFile, openFile} = jest.mocked(downloads);
const {openOutside, canOpenOutside} = jest.mocked(links);

const answer = (status: number, contentType: string) =>
  fetchFile.mockResolvedValue({status, contentType, uri: 'file:///ticket'});

beforeEach(() => {
  jest.resetAllMocks();
  canOpenOutside.mockResolvedValue(true);
  openOutside.mockResolvedValue(true);
  answer(200, 'application/pdf');
});

it.each([
  ['https://t.example/a.pdf?key=1.2', 'e-ticket-42.pdf', 'e-ticket-42.pdf'],
  ['https://t.example/a.png', 'e-ticket-42.pdf', 'e-ticket-42.pdf.png'],
  ['https://t.example/a.pdf', '../../keys', '_.._keys.pdf'],
])('stores %s as %s under %s', async (url, fileName, stored) => {
  await expect(downloadPdf(url, {fileName})).resolves.toBe('file:///ticket');
  const [asked, name] = fetchFile.mock.lastCall!;
  expect(name).toBe(stored);
  expect(asked).toMatch(url.includes('?') ? /&_t=\d+$/ : /\?_t=\d+$/);
  expect(openFile).toHaveBeenCalledWith('file:///ticket', stored, 'application/pdf');
});

it('opens in the browser what is no file, and fails when nothing opens it', async () => {
  const url = 'https://t.example/ticket';
  for (const [status, type] of [
    [403, 'application/pdf'],
    [200, 'text/html; charset=utf-8'],
  ] as const) {
    answer(status, type);
    await expect(downloadFile(url)).resolves.toBe(url);
    expect(openOutside).toHaveBeenLastCalledWith(url);
  }
  expect(openFile).not.toHaveBeenCalled();

  openOutside.mockResolvedValue(false);
  const onError = jest.fn();
  await expect(downloadFile(url, {onError})).rejects.toThrow('No file came');
  expect(onError).toHaveBeenCalledTimes(1);
  await expect(downloadFile('file:///etc/hosts')).rejects.toThrow('Invalid URL');
});
