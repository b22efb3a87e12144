import {fireEvent, screen, waitFor} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import type {SectionKind} from '@/constants/listing';
import {section, type SectionOf} from '@/records/listing';
import {BrandsList} from '@/screens/platform/shared/brands/BrandsList';
import {ListingTargetContext} from '@/shop/listingTarget';
import {globalValues} from '@/utils/globalValues';

import {CategoriesList} from './categories/CategoriesList';
import {StarsPaged} from './stars/StarsPaged';
import {StarsVideoList} from './stars/StarsVideoList';

const read = <Kind extends SectionKind>(items_type: `${Kind}`, more: object) =>
  section.read({items_type, Header: 'Title', ...more}) as SectionOf<Kind>;
const shops = (count: number, word = 'Shop') =>
  Array.from({length: count}, (_, n) => ({
    vendor_id: n + 1,
    name: `${word} ${n + 1}`,
    platform_id: 3,
    category_id: n + 50,
  }));
const opened = ({asked}: ReturnType<typeof renderOnScreen>) =>
  asked.map(({payload}) => (payload as {params: object}).params);

it.each([
  [7, 0, 7],
  [8, 0, 7],
  [4, 1, 3],
  [9, -1, 9],
])('shows of %i categories in %i rows %i, and a way to any others', (count, maxRows, shown) => {
  renderOnScreen(
    <CategoriesList
      item={read<SectionKind.CATEGORY_TILES>('category_tiles', {maxRows, items: shops(count)})}
    />,
  );
  expect(screen.getAllByTestId(/^Shop/)).toHaveLength(shown);
  expect(screen.queryAllByTestId('more_platform_button')).toHaveLength(Number(shown < count));
});

it('opens a category of the sheet at its vendor, in his vertical', async () => {
  const app = renderOnScreen(
    <CategoriesList item={read<SectionKind.CATEGORY_TILES>('category_tiles', {items: shops(9)})} />,
  );
  fireEvent.press(screen.getByTestId('more_platform_button'));
  fireEvent.press(await screen.findByTestId('Shop 9_platform_button'));
  expect(opened(app)).toMatchObject([
    {screen: 'VendorDetails', params: {vendor_id: 9, category_id: 58}},
  ]);
  expect(app.store.getState().platform.platform_id).toBe(3);
  await waitFor(() => expect(screen.queryByTestId('Shop 9_platform_button')).toBeNull());
});

it('opens all brands under their title, in the vertical of the tab, whose route names none', () => {
  const brands = {is_paginated: 1, category_slug: 'known', Filter_id: 12, items: shops(2)};
  const app = renderOnScreen(
    <ListingTargetContext value={{name: 'grocery', platformId: 5}}>
      <BrandsList item={read<SectionKind.BRANDS>('vendors_logo', brands)} />
    </ListingTargetContext>,
  );
  fireEvent.press(screen.getByLabelText('See All: Title'));
  const params = {category_slug: 'known', filter_id: 12, platform_id: 5, title: 'Title'};
  expect(opened(app)).toEqual([{screen: 'AllVendors', params}]);
});

it('pages the vendors of the latest answer, and opens one of two tapped quickly', async () => {
  const pager = (word: string) => (
    <StarsPaged item={read<SectionKind.STARS_PAGER>('stars_pager', {items: shops(10, word)})} />
  );
  const app = renderOnScreen(pager('Old'));
  app.redraw(pager('New'));
  expect(screen.queryByText('Old 1')).toBeNull();
  fireEvent.press(screen.getByText('New 10'));
  fireEvent.press(screen.getByText('New 2'));
  expect(opened(app)).toMatchObject([{screen: 'VendorDetails', params: {vendor_id: 10}}]);
  expect(app.store.getState().platform.platform_id).not.toBe(3);
  await waitFor(() => expect(globalValues.isNav).toBe(false), {timeout: 5000});
});

describe('a video', () => {
  const player = () => screen.queryByTestId('player', {includeHiddenElements: true});
  const playing = () => screen.getByTestId('player', {includeHiddenElements: true});
  function play() {
    const items = [
      {source: 'a.mp4', vendor_id: 7001, DesignType: 1, vendor_name: 'Hive', subtitle: 'Honey'},
    ];
    const app = renderOnScreen(
      <StarsVideoList item={read<SectionKind.STARS_VIDEOS>('stars_videos', {items})} />,
    );
    fireEvent.press(screen.getByText('Honey'));
    return app;
  }

  it("plays again after the way to its vendor's products, and closes at its end", () => {
    const app = play();
    fireEvent.press(screen.getByText('Hive'));
    expect(opened(app)).toEqual([
      {
        screen: 'VendorDetails',
        params: {vendor_id: 7001, DesignType: 1, infinite_scroll_disabled: false},
      },
    ]);
    expect(player()).toBeNull();
    fireEvent.press(screen.getByText('Honey'));
    fireEvent(playing(), 'end');
    expect(player()).toBeNull();
  });

  it('follows the finger on the bar, not the film, while it is dragged', () => {
    play();
    const bar = screen.getByRole('adjustable');
    const touch = {nativeEvent: {pageX: 120, locationX: 100}};
    fireEvent(bar, 'layout', {nativeEvent: {layout: {width: 200}}});
    fireEvent(playing(), 'progress', {currentTime: 5, duration: 150.8});
    expect(screen.getByText('0:05/2:30')).toBeVisible();
    fireEvent(bar, 'responderGrant', touch);
    fireEvent(playing(), 'progress', {currentTime: 6, duration: 150.8});
    expect(screen.getByText('1:15/2:30')).toBeVisible();
    fireEvent(bar, 'responderRelease', touch);
    fireEvent(playing(), 'progress', {currentTime: 77, duration: 150.8});
    expect(screen.getByText('1:17/2:30')).toBeVisible();
  });
});
