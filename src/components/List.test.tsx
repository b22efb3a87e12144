import {fireEvent, render, screen} from '@testing-library/react-native';
import {I18nManager, Platform, ScrollView} from 'react-native';

import {SCREEN_WIDTH} from '@/utils/sizing';

import {Carousel} from './Carousel';
import {CustomText} from './CustomText';
import {List} from './List';
import {rowsOf} from './list/rows';
import {VideoView} from './VideoView';

test('a grid fills its rows, gives a heading its own, and keeps repeated keys apart', () => {
  const rows = rowsOf({
    data: ['a', 'b', 'c', 'HEADING', 'a', 'd', 'e'],
    keyExtractor: String,
    numColumns: 2,
    isFullWidth: item => item === 'HEADING',
  });
  expect(rows.map(row => row.entries.map(({index}) => index))).toEqual([
    [0, 1],
    [2],
    [3],
    [4, 5],
    [6],
  ]);
  expect(new Set(rows.map(row => row.key)).size).toBe(rows.length);
});

test.each([{}, {numColumns: 2}, {horizontal: true}])(
  'a broken item costs only itself: %j',
  layout => {
    const log = jest.spyOn(console, 'error').mockImplementation(() => {});
    render(
      <List
        {...layout}
        data={['tea', null, 'milk']}
        keyExtractor={String}
        renderItem={({item}) => <CustomText>{item!.toUpperCase()}</CustomText>}
      />,
    );
    expect(screen.getAllByText(/TEA|MILK/)).toHaveLength(2);
    expect(log).toHaveBeenCalledWith(expect.stringContaining('[error] A row'));
    log.mockRestore();
  },
);

test.each([
  // Two copies lie before the first page.
  {more: {loop: true}, moves: [810, 1190, 1200, 1600, 2000], pages: [1, 2, 0]},
  // In Arabic, Android tells the start of a new view before it stands at its page.
  {more: {initialIndex: 2}, moves: [0, 450, 400, 0], pages: [1, 0]},
])('a carousel tells the page that it is moved to: $more', ({more, moves, pages}) => {
  const told: number[] = [];
  render(
    <Carousel
      {...more}
      data={['a', 'b', 'c']}
      itemSize={400}
      onIndexChange={index => told.push(index)}
      renderItem={({item}) => <CustomText>{item}</CustomText>}
      testID="pages"
    />,
  );
  for (const x of moves) {
    fireEvent.scroll(screen.getByTestId('pages'), {nativeEvent: {contentOffset: {x, y: 0}}});
  }
  expect(told).toEqual(pages);
});

// In Arabic, Android first tells of each new rail that it stands at its start.
test('a rail draws the rest and changes its place only when it is moved', () => {
  const open = () => {
    render(
      <List
        horizontal
        memoryKey="numbers"
        data={Array.from({length: 20}, (_, index) => index)}
        estimatedItemSize={100}
        keyExtractor={String}
        renderItem={({item}) => <CustomText>{item}</CustomText>}
        testID="rail"
      />,
    );
    moveTo(0);
    return screen.getByTestId('rail').props as {contentOffset?: {x: number}};
  };
  const moveTo = (x: number) =>
    fireEvent.scroll(screen.getByTestId('rail'), {
      nativeEvent: {
        contentOffset: {x, y: 0},
        contentSize: {width: 2000},
        layoutMeasurement: {width: 400},
      },
    });
  open();
  expect(screen.queryByText('19')).toBeNull();
  moveTo(300);
  expect(screen.getByText('19')).toBeOnTheScreen();
  for (const _ of ['first return', 'second return']) {
    screen.unmount();
    expect(open().contentOffset?.x).toBe(300);
  }
});

test('a rail opens at the same card in Arabic, although it has become longer', () => {
  jest.replaceProperty(I18nManager, 'isRTL', true);
  const open = (count: number) =>
    render(
      <List
        horizontal
        memoryKey="shops"
        data={Array.from({length: count}, (_, index) => index)}
        keyExtractor={String}
        renderItem={({item}) => <CustomText>{item}</CustomText>}
        testID="rail"
      />,
    );
  // A phone counts from the left edge: so far is it to the third card, each 100 wide.
  const thirdOf = (count: number) => count * 100 - SCREEN_WIDTH - 200;
  open(20);
  fireEvent.scroll(screen.getByTestId('rail'), {
    nativeEvent: {
      contentOffset: {x: thirdOf(20), y: 0},
      contentSize: {width: 2000},
      layoutMeasurement: {width: SCREEN_WIDTH},
    },
  });
  screen.unmount();
  open(24);
  const view = screen.UNSAFE_getByType(ScrollView);
  fireEvent(view, 'contentSizeChange', 2400);
  expect(view.instance.scrollTo).toHaveBeenLastCalledWith({x: thirdOf(24), animated: false});
});

test('in Arabic on an iPhone, no rail is told the place that the one before it had', () => {
  jest.replaceProperty(I18nManager, 'isRTL', true);
  jest.replaceProperty(Platform, 'OS', 'ios');
  const startOf = () => {
    render(<List horizontal data={[1]} keyExtractor={String} renderItem={() => null} />);
    return screen.UNSAFE_getByType(ScrollView).props.contentOffset;
  };
  const first = startOf();
  expect(first).toEqual({x: expect.closeTo(0, 3) as number, y: 0});
  expect(startOf()).not.toEqual(first);
});

test('of two videos the later one is heard, and the first again when that one pauses', () => {
  const videos = (isPaused: boolean) => (
    <>
      <VideoView source="first.mp4" />
      <VideoView source="second.mp4" paused={isPaused} />
    </>
  );
  const heard = () =>
    screen
      .getAllByTestId('player', {includeHiddenElements: true})
      .map(({props}) => props as {source: string; muted: boolean})
      .flatMap(({source, muted}) => (muted ? [] : [source]));
  render(videos(false));
  expect(heard()).toEqual(['second.mp4']);
  screen.rerender(videos(true));
  expect(heard()).toEqual(['first.mp4']);
});
