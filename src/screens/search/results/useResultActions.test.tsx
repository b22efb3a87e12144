import {act, waitFor} from '@testing-library/react-native';

import {ware} from '@test/carts';
import {press} from '@test/press';
import {push, startWithPages} from '@test/vendorPages';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {searchResultItem} from '@/records/search';
import ProductSearch from '@/screens/search/inVendor/ProductSearch';
import {updatePlatformId} from '@/store/platform/platformSlice';

import {useResultActions} from './useResultActions';

const bare = {id: 1006001, name_english: 'Soup', product_price: 9};
const entry = searchResultItem.read({
  id: 1006,
  platform_id: 1,
  treasureId: 7,
  name_english: 'Jaipur Palace',
  products: [bare, ware(1001002)],
})!;

function Results() {
  const {seeAll} = useResultActions({keyword: 'a', currentText: 'a', isGlobal: false});
  return <ButtonV2 onPress={() => seeAll(entry)}>See All</ButtonV2>;
}

it('gives all products of a result their own vendor, and his treasure', async () => {
  const {store, asked} = await startWithPages({Results, ProductSearch});
  act(() => void store.dispatch(updatePlatformId(1)));
  const lastParams = () => (asked.at(-1)!.payload as {params: {params: object}}).params;
  await push('Results', {});
  await press('See All');
  await push('ProductSearch', lastParams().params);

  await press('Add: Soup');
  await waitFor(() =>
    expect(store.getState().multiCart.baskets).toMatchObject({
      '1006_1': {items: [{treasureId: 7}]},
    }),
  );
  await press(/^Ware 1001002/);
  expect(lastParams()).toMatchObject({vendor: {id: 1001}});
});
