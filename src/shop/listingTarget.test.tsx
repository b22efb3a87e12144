import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {ChipId} from '@/constants/listing';
import {setSelectedFilterByAction} from '@/store/listing/filterSlice';
import {createAppStore} from '@/store/store';

import {ListingHeldContext, useListingValue} from './listingTarget';

it('lets a covered landing show its own choice until it is in front again', () => {
  const {store} = createAppStore();
  let isHeld = true;
  const wrapper = ({children}: {children: ReactNode}) => (
    <Provider store={store}>
      <ListingHeldContext value={isHeld}>{children}</ListingHeldContext>
    </Provider>
  );
  const choose = (id: ChipId) => act(() => void store.dispatch(setSelectedFilterByAction({id})));
  const {result, rerender} = renderHook(
    () => useListingValue(state => state.filter.selectedFilterBy),
    {wrapper},
  );
  choose(ChipId.OFFERS);
  isHeld = false;
  rerender({});
  choose(ChipId.PRO);
  expect(result.current).toEqual([{id: ChipId.OFFERS}]);

  isHeld = true;
  rerender({});
  expect(result.current).toEqual([{id: ChipId.OFFERS}, {id: ChipId.PRO}]);
});
