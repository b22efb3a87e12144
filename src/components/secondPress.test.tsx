import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';

import {coveredPress, guardBetween, guardSecondPress, guardUnread} from '@/utils/secondPress';

import {LayerHost} from './LayerHost';
import {PressGround, useUnreadGuard} from './secondPress';
import {Sheet} from './Sheet';

beforeEach(() => jest.useFakeTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

const pressAt = (pageX: number, pageY: number, timestamp?: number) =>
  fireEvent(screen.root!, 'startShouldSetResponderCapture', {
    nativeEvent: {pageX, pageY, timestamp},
  });

/** The middle of what takes no press now. */
function covered() {
  const cover = screen.root!.findAllByProps({collapsable: false})[0];
  if (!cover) {
    return undefined;
  }
  const {start, top, width, height} = StyleSheet.flatten(cover.props.style);
  return [start + width / 2, top + height / 2];
}

function Pay({isReady}: {isReady: boolean}) {
  useUnreadGuard(isReady);
  return null;
}

it('covers the place of the last press, and only for a moment', () => {
  render(<PressGround />);
  pressAt(10, 20);
  wait(3000);
  pressAt(100, 700);
  expect(covered()).toBeUndefined();
  act(guardSecondPress);
  expect(covered()).toEqual([100, 700]);
  wait(399);
  expect(covered()).toEqual([100, 700]);
  wait(1);
  expect(covered()).toBeUndefined();
});

it.each([
  ['at once', 50, 1100],
  ['late', 900, 1300],
  ['when nobody presses any more', 3000, 3400],
])('covers what has to be read, if it comes up %s', (_, comesUp, until) => {
  const page = render(
    <PressGround>
      <Pay isReady={false} />
    </PressGround>,
  );
  pressAt(100, 700);
  // The page opens, and what stands on it is not ready yet.
  act(guardSecondPress);
  wait(comesUp);
  page.rerender(
    <PressGround>
      <Pay isReady />
    </PressGround>,
  );
  wait(until - comesUp - 1);
  expect(covered()).toEqual([100, 700]);
  wait(1);
  expect(covered()).toBeUndefined();
});

const belowThePress = () => guardBetween(650, 800);

it.each([
  ['a question while somebody presses on and on', guardUnread, {presses: 5, every: 500, rest: 800}],
  ['likewise a button that leads away', belowThePress, {presses: 5, every: 350, rest: 800}],
  ['a question no longer after a calm press', guardUnread, {presses: 1, every: 900, rest: 200}],
  ['rows that have moved only at first', guardSecondPress, {presses: 1, every: 350, rest: 50}],
])('covers %s', (_, guard, {presses, every, rest}) => {
  render(<PressGround />);
  pressAt(100, 700);
  act(guard);
  for (let press = 0; press < presses; press += 1) {
    wait(every);
    expect(covered()).toBeDefined();
    act(() => pressAt(110, 690));
  }
  wait(rest - 1);
  expect(covered()).toBeDefined();
  wait(1);
  expect(covered()).toBeUndefined();
});

it.each([
  ['above the button that has come up', 300],
  ['on a tab below it', 820],
])('leaves a second press alone %s', (_, y) => {
  render(<PressGround />);
  pressAt(100, y);
  act(() => guardBetween(650, 800));
  expect(covered()).toBeUndefined();
});

it('knows who presses on and on also when a busy app hears of it late', () => {
  render(<PressGround />);
  pressAt(100, 700, 0);
  act(guardUnread);
  wait(1000);
  act(() => pressAt(100, 700, 500));
  wait(799);
  expect(covered()).toBeDefined();
  wait(1);
  expect(covered()).toBeUndefined();
});

it('uncovers a place from which a finger drags', () => {
  render(<PressGround />);
  const dragTo = (pageY: number) => {
    const [cover] = screen.root!.findAllByProps({collapsable: false});
    fireEvent(cover!, 'moveShouldSetResponder', {nativeEvent: {pageX: 100, pageY}});
  };
  pressAt(100, 700);
  act(guardUnread);
  dragTo(690);
  expect(covered()).toBeDefined();
  dragTo(650);
  expect(covered()).toBeUndefined();
});

it('covers a sheet that asks until it can have been read', () => {
  const page = (sheet?: ReactNode) => (
    <SafeAreaInsetsContext value={{top: 0, bottom: 0, left: 0, right: 0}}>
      <PressGround>
        <LayerHost>{sheet}</LayerHost>
      </PressGround>
    </SafeAreaInsetsContext>
  );
  const {rerender} = render(page());
  pressAt(100, 700);
  rerender(page(<Sheet isOpen asks onClose={() => {}} />));
  wait(1099);
  expect(coveredPress()).toBeDefined();
  wait(1);
  expect(coveredPress()).toBeUndefined();
});
