import {useEffect, useState} from 'react';
import {Dimensions, Keyboard, type KeyboardEvent} from 'react-native';

import {KEYBOARD_HIDES, KEYBOARD_SHOWS} from './keyboardEvents';

/** How much of the window's lower part the keyboard covers. */
export function useKeyboardInset(): number {
  const [inset, setInset] = useState(0);

  useEffect(() => {
    const follow = (getInset: (event: KeyboardEvent) => number) => (event: KeyboardEvent) => {
      Keyboard.scheduleLayoutAnimation(event);
      setInset(getInset(event));
    };
    // Measured from its upper edge: Android leaves its navigation bar out of the height.
    const covered = follow(event => Dimensions.get('screen').height - event.endCoordinates.screenY);
    const subscriptions = [
      Keyboard.addListener(KEYBOARD_SHOWS, covered),
      Keyboard.addListener(
        KEYBOARD_HIDES,
        follow(() => 0),
      ),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, []);

  return inset;
}
