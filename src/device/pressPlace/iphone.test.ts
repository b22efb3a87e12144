import {I18nManager} from 'react-native';
import Pressability from 'react-native/Libraries/Pressability/Pressability';

import {correctPressPlaces} from './index.ios';

/** Presses the middle of a button 100 wide and 40 high that is taken to begin at `measured`. */
function press(measured: number, pageX: number, pageY: number) {
  const onPress = jest.fn();
  const {onResponderGrant, onResponderMove, onResponderRelease} = new Pressability({
    onPress,
  }).getEventHandlers();
  const measure = (tell: (...places: number[]) => void) => tell(0, 0, 100, 40, measured, 300);
  const at = (nativeEvent: object) => ({nativeEvent, currentTarget: {measure}, persist() {}});
  onResponderGrant?.(at({pageX: 70, pageY: 320}));
  onResponderMove?.(at({pageX, pageY}));
  onResponderRelease?.(at({pageX, pageY}));
  return onPress.mock.calls.length > 0;
}

it('takes a press in a sideways row from a finger that moves, in Arabic on an iPhone', () => {
  // As React Native decides by itself, which is wrong only there.
  expect([press(20, 71, 320), press(-640, 71, 320)]).toEqual([true, false]);
  jest.replaceProperty(I18nManager, 'isRTL', true);
  correctPressPlaces();
  for (const measured of [20, -640, 975]) {
    expect(press(measured, 71, 320)).toBe(true);
    expect(press(measured, 70, 400)).toBe(false);
  }
  expect(press(20, 160, 320)).toBe(false);
});
