import {renderHook} from '@testing-library/react-native';

import {useShownRows} from './useShownRows.web';

it('keeps a covered list as it was, and gives it all that is new when its page shows again', () => {
  let isCovered = false;
  const onReturn = jest.fn();
  const listOf = (name: string) => ({data: [name], renderItem: () => name});
  const [old, newest] = [listOf('old'), listOf('newest')];
  const {result, rerender} = renderHook(
    (options: typeof old) => {
      const rows = useShownRows(options, onReturn);
      const frame: {getClientRects: () => unknown[]} = {
        getClientRects: () => (isCovered ? [] : [0]),
      };
      rows.frame.current = frame as never;
      return rows;
    },
    {initialProps: old},
  );

  isCovered = true;
  rerender(newest);
  // Anything new would draw row after row, each without a height.
  expect(result.current.shown).toBe(old);
  expect(onReturn).not.toHaveBeenCalled();

  isCovered = false;
  rerender(newest);
  expect(result.current.shown).toBe(newest);
  expect(onReturn).toHaveBeenCalledTimes(1);
});
