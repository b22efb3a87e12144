import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Text} from 'react-native';

import {storiesViewedBy} from '@dev-backend/town/storyViews';
import {getWorld} from '@dev-backend/world';
import {renderOnScreen} from '@test/renderOnScreen';

import {rootNavigationRef} from '@/navigation/rootReference';

import StoryView from './StoryView';

const Stack = createStackNavigator();
const Landing = () => <Text>Landing</Text>;
const Vendor = () => <Text>Vendor</Text>;

function open(ids: number[]) {
  renderOnScreen(
    <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
      <Stack.Screen name="Landing" component={Landing} />
      <Stack.Screen name="StoryView" component={StoryView} />
      <Stack.Screen name="Common" component={Vendor} />
    </Stack.Navigator>,
  );
  const stories = ids.map(storyId => ({storyId, source: `story-${storyId}.mp4`}));
  const item = {vendorId: 1001, vendorName: 'Forno', DesignType: 1, stories};
  act(() =>
    rootNavigationRef.dispatch({type: 'NAVIGATE', payload: {name: 'StoryView', params: {item}}}),
  );
}

const player = () => screen.getByTestId('player', {includeHiddenElements: true});
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', {name}));
const expectViewed = (ids: number[]) =>
  waitFor(() => expect(storiesViewedBy({world: getWorld('default')})).toEqual(ids));
const page = () => rootNavigationRef.getCurrentRoute();

beforeEach(() => void storiesViewedBy({world: getWorld('default')}).splice(0));

it('moves on once when a tap meets the end of a video, and reports each story once', async () => {
  open([11, 12, 13]);
  const first = player();
  act(() => {
    fireEvent(first, 'end');
    press('Next story');
  });
  expect(player()).toHaveProp('source', 'story-12.mp4');
  press('Next story');
  fireEvent(player(), 'end');
  expect(page()?.name).toBe('Landing');
  await expectViewed([11, 12, 13]);
});

it('reports neither a step back nor a tap on the last story', async () => {
  open([11, 12]);
  press('Next story');
  press('Previous story');
  expect(player()).toHaveProp('source', 'story-11.mp4');
  press('Next story');
  press('Next story');
  expect(page()?.name).toBe('Landing');
  await expectViewed([11, 11]);
});

it('rests beneath the vendor page', () => {
  open([11, 12]);
  press(/Forno/);
  expect(page()?.params).toEqual({
    screen: 'VendorDetails',
    params: {
      vendor_id: 1001,
      DesignType: 1,
      infinite_scroll_disabled: false,
      vendor_open_event_params: {
        'Screen Name': 'Stories',
        'Vendor Name': 'Forno',
        'Vendor ID': 1001,
      },
    },
  });
  expect(player()).toHaveProp('isPlaying', false);
  act(() => (player().props as {onEnd: () => void}).onEnd());
  expect(player()).toHaveProp('source', 'story-11.mp4');
});
