import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {favouritesIn} from '@dev-backend/town/favourites';
import {getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';
import {requestsTo} from '@test/requests';
import {goBack, push, startWithPages} from '@test/vendorPages';

import {reel} from '@/records/reels';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getFavouriteReelsAction} from '@/store/reels/reelsRequests';
import {selectReels, setPlaybackReels} from '@/store/reels/reelsSlice';

import {ReelFavouriteProvider} from './player/ReelFavouriteProvider';
import {ReelItem} from './player/ReelItem';
import StoryDetails from './player/StoryDetails';
import {Stories} from './shared/Stories';

const world = () => getWorld('default');

describe('the rail', () => {
  const rowItem = {id: 7, items: [{cell_id: 1, location_id: 1, language_id: 0}]};

  it('hands the whole feed to the player, the chosen reel first', async () => {
    const record = jest.spyOn(AnalyticService, 'recordEvent');
    const {store, asked} = renderOnScreen(<Stories rowItem={rowItem} />, {customer: 102});
    await screen.findByText('See All');
    const cards = screen.getAllByTestId('reel_card');
    expect(cards).toHaveLength(7);
    const reel_title: unknown = cards[2]!.props.accessibilityLabel;
    fireEvent.press(cards[2]!);

    const {playbackReels} = selectReels(store.getState());
    expect(playbackReels[0]?.title).toBe(reel_title);
    expect(new Set(playbackReels.map(one => one.reel_id)).size).toBe(30);
    expect(asked).toMatchObject([{payload: {name: 'REELS_NAVIGATOR'}}]);
    const event = {
      section_id: 22,
      section_title: 'Worth a watch',
      reel_id: playbackReels[0]?.reel_id,
      reel_title,
    };
    await waitFor(() => expect(record).toHaveBeenCalledWith('reel_click', null, event));
  });
});

describe('a page', () => {
  const DISH = 1_006_002;
  const shown = reel.read({
    reel_id: 1,
    products: [
      {
        product_id: DISH,
        platform_id: 1,
        name_english: 'Margherita',
        product_price: 30,
        has_promotion: 1,
        promotion_price: 0,
      },
    ],
    vendor: {vendor_id: 1001, platform_id: 1, name_english: 'Forno', eta: '25', time_unit: 'mins'},
  })!;
  const player = (key?: string) => (
    <ReelFavouriteProvider key={key}>
      <ReelItem item={shown} isActive />
      <ReelItem item={{...shown, reel_id: 2}} isActive />
    </ReelFavouriteProvider>
  );
  const showTwice = (customer?: number) => renderOnScreen(player(), {customer});
  const pressHeart = (page: number) =>
    fireEvent.press(screen.getAllByRole('button', {name: 'Favourite'})[page]!);
  const fullHearts = () => screen.queryAllByRole('button', {name: 'Favourite', selected: true});
  const isSaved = () => favouritesIn(world())[102]?.products.includes(DISH);

  it('shares its heart with other pages of the product, and ends as the last tap says', async () => {
    showTwice(102);
    const answer = holdAnswer('customer/favourites/update/product');
    pressHeart(0);
    expect(fullHearts()).toHaveLength(2);
    await answer.isAnswered();
    expect(requestsTo('update/product')[0]).toMatchObject({
      status: 200,
      token: 't-102',
      fields: {platform_id: 1, product_id: DISH},
    });
    expect(isSaved()).toBe(true);
    pressHeart(1);
    await answer.release();
    expect(fullHearts()).toHaveLength(0);
    await waitFor(() => expect(isSaved()).toBe(false));
  });

  it('keeps a heart that is on its way when the player is closed and opened again', async () => {
    favouritesIn(world())[102] = {vendors: [], products: []};
    const {redraw} = showTwice(102);
    const answer = holdAnswer('customer/favourites/update/product');
    pressHeart(0);
    await answer.isAnswered();
    redraw(player('again'));
    expect(fullHearts()).toHaveLength(2);
    await answer.release();
    expect(fullHearts()).toHaveLength(2);
    expect(isSaved()).toBe(true);
  });

  it('turns the heart back when saving fails', async () => {
    faultsIn(world()).push({path: 'customer/favourites/update/product', status: 500});
    showTwice(102);
    pressHeart(0);
    expect(fullHearts()).toHaveLength(2);
    await waitFor(() => expect(fullHearts()).toHaveLength(0));
  });

  it('does not turn a saved product over while the hearts are unknown', async () => {
    favouritesIn(world())[102] = {vendors: [], products: [DISH]};
    faultsIn(world()).push({path: 'customer/favourites/reels', status: 500, times: 1});
    const {store} = showTwice(102);
    act(() => {
      store.dispatch(setPlaybackReels({reels: [shown], initialIndex: 0, title: '', feedId: 1}));
    });
    pressHeart(0);
    await waitFor(() => expect(fullHearts()).toHaveLength(0));

    pressHeart(0);
    await waitFor(() =>
      expect(selectReels(store.getState()).favouriteReelProductIds).toEqual([DISH]),
    );
    expect(fullHearts()).toHaveLength(2);
    expect(isSaved()).toBe(true);
  });

  it('does not undo a saving whose answer was lost', async () => {
    favouritesIn(world())[102] = {vendors: [], products: []};
    const {store} = showTwice(102);
    act(() => {
      store.dispatch(setPlaybackReels({reels: [shown], initialIndex: 0, title: '', feedId: 1}));
    });
    await act(() => store.dispatch(getFavouriteReelsAction({feed_id: 1, country_code: 1})));
    faultsIn(world()).push({path: 'favourites/update/product', answer: 'none', times: 1});
    pressHeart(0);
    await waitFor(() => expect(fullHearts()).toHaveLength(0));
    favouritesIn(world())[102]!.products.push(DISH);

    pressHeart(0);
    await waitFor(() =>
      expect(selectReels(store.getState()).favouriteReelProductIds).toEqual([DISH]),
    );
    expect(isSaved()).toBe(true);
  });

  it('shows a guest no heart, and opens the product over its vendor', async () => {
    const {asked} = showTwice();
    expect(screen.queryByLabelText('Favourite')).toBeNull();
    expect(screen.getAllByText('25 mins')).toHaveLength(2);
    await act(async () => fireEvent.press(screen.getAllByText('Price on Selection')[0]!));
    expect(asked.map(({payload}) => payload)).toMatchObject([
      {
        name: 'Common',
        params: {screen: 'VendorDetails', params: {vendor_id: 1001, isVendor: true}},
      },
      {name: 'PRODUCT_DETAILS', params: {item: {id: DISH}, vendor: {id: 1001}}},
    ]);
  });
});

it('has the hearts of its own feed again when a second player has closed', async () => {
  const {store} = await startWithPages({Player: StoryDetails}, 102);
  const shown = reel.read({reel_id: 1})!;
  const hearts = (key: string) =>
    waitFor(() => expect(selectReels(store.getState()).favouriteReelsLoadedKey).toBe(key));
  const play = async (feedId: number) => {
    const playback = {reels: [shown], initialIndex: 0, title: '', feedId};
    act(() => void store.dispatch(setPlaybackReels(playback)));
    await push('Player', {});
    await hearts(`${feedId}-1`);
  };
  await play(12);
  await push('Home', {});
  await play(13);
  await goBack();
  await goBack();
  await hearts('12-1');
});
