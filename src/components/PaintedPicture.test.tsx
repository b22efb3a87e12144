import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Image} from 'react-native';

import {returnNetwork} from '@test/network';

import {loadPaintedPictures, PaintedPicture} from './PaintedPicture';

jest.mock('expo-image', () => ({Image: 'GraphicsChip'}));

it.each([
  ['https://a.qa/LOGO.WEBP?w=90', 'Image'],
  ['data:image/png;base64,iVBO', 'Image'],
  ['https://a.qa/PIN.SVG?v=2', 'GraphicsChip'],
  ['data:image/svg+xml;base64,PHN2', 'GraphicsChip'],
])('on Android, %s is shown by %s', (source, type) => {
  render(<PaintedPicture source={source} style={{}} />);
  expect(screen.toJSON()).toMatchObject({type});
});

it('tells of a failure, and asks again once the network is back', async () => {
  jest.useFakeTimers();
  const onLoadEnd = jest.fn();
  render(<PaintedPicture source="rider.png" onLoadEnd={onLoadEnd} style={{}} />);
  const failed = screen.UNSAFE_getByType(Image);
  fireEvent(failed, 'error');
  expect(onLoadEnd).toHaveBeenCalledTimes(1);
  expect(screen.UNSAFE_getByType(Image)).toBe(failed);
  act(returnNetwork);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.UNSAFE_getByType(Image)).not.toBe(failed);
  jest.useRealTimers();
});

it('loads what is not in the address itself', async () => {
  const load = jest.spyOn(Image, 'prefetch').mockImplementation(async address => {
    if (!address.startsWith('http')) {
      throw new Error('Unsupported uri scheme for encoded image fetch!');
    }
    return true;
  });
  await loadPaintedPictures([undefined, 'data:image/png;base64,iVBO', 'https://a.qa/code.png']);
  expect(load.mock.calls).toEqual([['https://a.qa/code.png']]);
});
