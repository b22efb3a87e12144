import {createAnimationCallbacks} from './callbacks';

it('starts what the newest view has registered for a product', () => {
  const {registerCallback, triggerAnimation} = createAnimationCallbacks();
  const [old, newest] = [jest.fn(), jest.fn()];
  const removeOld = registerCallback(7, old);
  const removeNewest = registerCallback('7', newest);
  removeOld();
  expect(triggerAnimation('7')).toBe(true);
  expect([old.mock.calls.length, newest.mock.calls.length]).toEqual([0, 1]);
  removeNewest();
  expect(triggerAnimation(7)).toBe(false);
  registerCallback(0, old);
  expect(triggerAnimation(0)).toBe(false);
});

it('celebrates in every view, also when one fails', () => {
  const callbacks = createAnimationCallbacks();
  const other = jest.fn();
  const ends = [
    callbacks.registerPopupQtyCelebration(7, () => {
      throw new Error('gone');
    }),
    callbacks.registerPopupQtyCelebration(7, other),
  ];
  expect(callbacks.triggerPopupQtyCelebration('7')).toBe(true);
  expect(other).toHaveBeenCalledTimes(1);
  ends.forEach(end => end());
  expect(callbacks.triggerPopupQtyCelebration(7)).toBe(false);
});

it('empties the cart row by row, without those that have gone meanwhile', () => {
  jest.useFakeTimers();
  const callbacks = createAnimationCallbacks();
  const runs: string[] = [];
  const ends = ['a', 'b', 'c'].map(key =>
    callbacks.registerClearCartCallback(key, () => runs.push(key)),
  );
  expect(callbacks.triggerAllClearCartAnimations()).toBe(true);
  jest.advanceTimersByTime(10);
  expect(runs).toEqual(['a']);
  ends[1]?.();
  jest.advanceTimersByTime(100);
  expect(runs).toEqual(['a', 'c']);
  jest.useRealTimers();
});
