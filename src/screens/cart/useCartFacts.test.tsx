import {act} from '@testing-library/react-native';

import {changeWorld, getWorld} from '@dev-backend/world';
import {add, allowBaskets, ware} from '@test/carts';
import {renderOnScreen} from '@test/renderOnScreen';

import {getVendorDetailsAction} from '@/store/vendor/vendorPageRequests';
import {setIsTakeAway} from '@/store/vendor/vendorProductlistSlice';

import {useCartFacts} from './useCartFacts';

it.each([
  ['a delivery that costs something', {delivery_charge: 8}, false, 30],
  ['a delivery whose price is not known', {delivery_charge: null}, false, 30],
  ['a delivery that is free for everybody', {delivery_charge: 0}, false, 0],
  ['an order that is collected', {delivery_charge: 8}, true, 0],
])(
  'knows from which total on a member pays nothing for %s',
  async (_, changes, isCollected, minimum) => {
    changeWorld(getWorld('default'), {vendors: {1008: changes}});
    const {store, redraw} = renderOnScreen(<></>, {customer: 121});
    await act(() => allowBaskets(store));
    await act(() => store.dispatch(getVendorDetailsAction({vendor_id: 1008, platform_id: 1})));
    act(() => {
      add(store, ware(1008001));
      store.dispatch(setIsTakeAway({vendor_id: 1008, value: isCollected}));
    });
    const found: number[] = [];
    const Facts = () => {
      found.push(useCartFacts(store.getState().multiCart.baskets['1008_1']!.items).proMinimum);
      return null;
    };
    redraw(<Facts />);
    expect(found.at(-1)).toBe(minimum);
  },
);
