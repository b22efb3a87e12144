import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {type ServiceQuotation, serviceQuotation} from '@/records/errand';
import {createAppStore} from '@/store/store';

import {useSelection} from './useSelection';

it('begins with what the first offer has, also when that one names its items later', () => {
  const offer = (id: number, items: object[]) => serviceQuotation.read({id, items})!;
  const own = offer(2, [{id: 7}]);
  const {store} = createAppStore();
  const wrapper = ({children}: {children: ReactNode}) => (
    <Provider store={store}>{children}</Provider>
  );
  const open = (items: object[]) =>
    renderHook((first: ServiceQuotation) => useSelection(5, own, first), {
      initialProps: offer(1, items),
      wrapper,
    });
  const {result, rerender, unmount} = open([]);
  expect(result.current.chosen).toEqual([]);
  rerender(offer(1, [{id: 7}]));
  expect(result.current.chosen).toEqual([7]);
  rerender(offer(3, [{id: 8}]));
  expect(result.current.chosen).toEqual([7]);
  unmount();

  // Of a visit, only what the customer has ticked or unticked outlasts it.
  const next = open([{id: 8}]);
  expect(next.result.current.chosen).toEqual([]);
  next.unmount();
  const third = open([{id: 7}]);
  act(() => third.result.current.toggleItemSelection(7));
  expect(open([{id: 7}]).result.current.chosen).toEqual([]);
});
