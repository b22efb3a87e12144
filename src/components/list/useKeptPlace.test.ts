import {renderHook} from '@testing-library/react-native';

import {useKeptPlace} from './useKeptPlace.web';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([true, false])('returns to the place that was left (top told first: %j)', isTopFirst => {
  const scrollToOffset = jest.fn().mockResolvedValue(undefined);
  const {note, hold, returnToPlace, stop} = renderHook(useKeptPlace).result.current;
  hold({scrollToOffset, scrollToIndex: jest.fn(), scrollToEnd: jest.fn(), getState: jest.fn()});
  note(7152, false);

  // Covered, and shown again: the browser goes to the top.
  if (isTopFirst) {
    note(0, true);
    returnToPlace();
  } else {
    returnToPlace();
    note(0, false);
    returnToPlace();
  }
  jest.advanceTimersByTime(50);
  expect(scrollToOffset).toHaveBeenLastCalledWith({offset: 7152, animated: false});
  stop();
});
