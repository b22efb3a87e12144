import {renderHook} from '@testing-library/react-native';

import {type ServiceQuotation, serviceQuotation} from '@/records/errand';

import {useSelection} from './useSelection';

it('begins with what the first offer has, also when that one names its items later', () => {
  const offer = (id: number, items: object[]) => serviceQuotation.read({id, items})!;
  const own = offer(2, [{id: 7}]);
  const {result, rerender} = renderHook((first: ServiceQuotation) => useSelection(own, first), {
    initialProps: offer(1, []),
  });
  expect(result.current.chosen).toEqual([]);
  rerender(offer(1, [{id: 7}]));
  expect(result.current.chosen).toEqual([7]);
  rerender(offer(3, [{id: 8}]));
  expect(result.current.chosen).toEqual([7]);
});
