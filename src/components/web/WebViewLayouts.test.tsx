import {fireEvent, screen} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {WebViewLayout} from './WebViewLayouts';

it('shows the page again after a link within it, which Android tells of as a load without progress', () => {
  renderOnScreen(<WebViewLayout title="Terms" html="<a href='#end'>End</a><p id='end'></p>" />);
  const page = screen.UNSAFE_getByType('WebView' as never);
  const isAwaited = () => screen.queryByRole('progressbar') !== null;

  fireEvent(page, 'loadStart');
  expect(isAwaited()).toBe(true);
  fireEvent(page, 'loadProgress');
  expect(isAwaited()).toBe(false);

  fireEvent(page, 'loadStart');
  fireEvent(page, 'loadEnd', {nativeEvent: {url: 'about:blank#end'}});
  expect(isAwaited()).toBe(false);
});
