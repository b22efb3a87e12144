import {holdAnswer} from '@test/holdAnswer';

import {reel} from '@/records/reels';
import {updateAuthToken} from '@/store/auth/authSlice';
import {createAppStore} from '@/store/store';

import {getFavouriteReelsAction} from './reelsRequests';
import {addFavouriteReelProduct, selectReels, setPlaybackReels} from './reelsSlice';
import {resolveReelShareMessage} from './shareMessage';

it('keeps the hearts within a feed, and drops an answer from before a saving or for a feed that was left', async () => {
  const {store} = createAppStore();
  store.dispatch(updateAuthToken('t-102'));
  const play = (feedId: number) =>
    store.dispatch(setPlaybackReels({reels: [], initialIndex: 0, title: '', feedId}));
  const load = () => store.dispatch(getFavouriteReelsAction({feed_id: 12, country_code: 1}));

  play(12);
  await load();
  play(12);
  expect(selectReels(store.getState()).favouriteReelsLoadedKey).toBe('12-1');
  expect(selectReels(store.getState()).favouriteReelProductIds).toContain(1_001_002);

  const older = holdAnswer('customer/favourites/reels');
  void load();
  await older.isAnswered();
  store.dispatch(addFavouriteReelProduct({product_id: 7}));
  await older.release();
  expect(selectReels(store.getState()).favouriteReelProductIds).toContain(7);

  const answer = holdAnswer('customer/favourites/reels');
  void load();
  await answer.isAnswered();
  play(13);
  await answer.release();
  expect(selectReels(store.getState()).favouriteReelProductIds).toEqual([]);
});

const vendor = {vendor_id: 1001, share_vendor_message: 'vendor', shareVendorMessage: 'older'};

it.each<[string, object, unknown]>([
  ['the product first', {products: [{id: 1, share_product_message: 'dish'}], vendor}, 'dish'],
  ['then the vendor', {products: [{id: 1}], vendor}, 'vendor'],
  ['then the reel', {vendor: {id: 1001}}, 'reel'],
  [
    'nothing for an empty text',
    {products: [{id: 1, share_product_message: ''}], vendor},
    undefined,
  ],
  [
    'what the vendor’s details say',
    {vendor: {id: 1001}, share_reel_message: null},
    expect.stringContaining('Forno'),
  ],
  ['nothing when those fail', {vendor: {id: 7}, share_reel_message: null}, undefined],
])('shares %s', async (_, fields, message) => {
  const shown = reel.read({reel_id: 1, share_reel_message: 'reel', ...fields})!;
  expect(await resolveReelShareMessage(shown, shown.products[0], shown.vendor)).toEqual(message);
});
