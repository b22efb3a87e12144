import {LogBox} from 'react-native';
import Pressability from 'react-native/Libraries/Pressability/Pressability';

import {isRTL} from '../direction';

// A developer build would show at every start that React Native does not like this import.
LogBox.ignoreLogs(["Deep imports from the 'react-native' package"]);

/**
 * In Arabic, React Native takes what stands in a sideways scroll view to be elsewhere (#55153): a press
 * whose finger moves at all would have left its button, and be lost. So a button reaches to where it was
 * pressed.
 */
export function correctPressPlaces() {
  if (!isRTL()) {
    return;
  }
  const {prototype} = Pressability;
  const isWithin = prototype._isTouchWithinResponderRegion;
  prototype._isTouchWithinResponderRegion = function (touch, region) {
    const {pageX} = this._touchActivatePosition ?? touch;
    const left = Math.min(region.left, pageX);
    const right = Math.max(region.right, pageX);
    return isWithin.call(this, touch, {...region, left, right});
  };
}
