import {fireEvent, render, screen} from '@testing-library/react-native';

import {leaveForAMinute} from '@test/leaveFor';

import {WebCard} from '.';
import type {WebCardProps} from './types';

type View = {
  source: {html: string};
  onLoadEnd: () => void;
  onShouldStartLoadWithRequest: (request: {url: string; isTopFrame?: boolean}) => boolean;
};

/** Android does not say whether it is the page itself that leaves. */
const LEAVING = {url: 'https://other.example/'};

function openCard(card: Partial<WebCardProps> & Pick<WebCardProps, 'source'>) {
  const onLink = jest.fn();
  render(<WebCard title="Page" onLink={onLink} {...card} />);
  const view = screen.UNSAFE_getByType('WebView' as never);
  return {onLink, view, props: view.props as View};
}

it('lets a site leave its card by a tap alone, and never within it', () => {
  const {onLink, view, props} = openCard({source: {uri: 'https://site.example/'}});
  expect(props.onShouldStartLoadWithRequest(LEAVING)).toBe(true);
  props.onLoadEnd();
  expect(props.onShouldStartLoadWithRequest({...LEAVING, isTopFrame: false})).toBe(true);
  expect(props.onShouldStartLoadWithRequest(LEAVING)).toBe(false);
  expect(onLink).not.toHaveBeenCalled();
  fireEvent(view, 'touchStart');
  expect(props.onShouldStartLoadWithRequest(LEAVING)).toBe(false);
  expect(onLink).toHaveBeenCalledWith(LEAVING.url);
});

it('opens the links of a page without scripts, which cannot leave by itself', () => {
  const html =
    '<meta a=">" HTTP-EQUIV="refresh" content="0;url=tel:1"><iFrame src="tel:1"></iFrame>' +
    '<template shadowRootMode="closed"><a href="tel:1">1</a></template>';
  const {onLink, props} = openCard({source: {html}, hasScripts: false});
  expect(props.source.html).not.toMatch(/http-equiv|<iframe|shadowrootmode/i);
  expect(props.onShouldStartLoadWithRequest(LEAVING)).toBe(false);
  expect(onLink).toHaveBeenCalledWith(LEAVING.url);
});

it('loads a page anew that the phone has ended, once the customer is back', async () => {
  const {view, props} = openCard({source: {uri: 'https://site.example/'}});
  props.onLoadEnd();
  fireEvent(view, 'renderProcessGone');
  expect(screen.UNSAFE_getByType('WebView' as never)).toBe(view);

  await leaveForAMinute();
  const next = screen.UNSAFE_getByType('WebView' as never);
  expect(next).not.toBe(view);
  // Its address may lead on to another, as at first.
  expect((next.props as View).onShouldStartLoadWithRequest(LEAVING)).toBe(true);
});
