import {Pressable, StyleSheet} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import {useSharedValue} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {emitAppEvent} from '@/device/appEvents';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {useHeroBanners} from './heroBanners';

const SWIPE_THRESHOLD = wp(24);
const SLOP: [number, number] = [-12, 12];
/** In Arabic the banners run the other way, and "left" still means "next". */
const MIRROR = isRTL() ? -1 : 1;

const emitHeroBannerSwipe = (way: 'left' | 'right') => emitAppEvent('OnHeroBannerSwipe', way);
const emitHeroBannerClick = () => emitAppEvent('OnHeroBannerClicked', 'header tabs');

/** The clear top of the list: it scrolls with it, and passes swipes and taps to the hero behind it. */
export function HeaderHomeTapArea() {
  const text = useText();
  const hasBanners = useHeroBanners().length > 0;
  // A browser ends a drag of the mouse with a click.
  const hasSwiped = useSharedValue(false);
  const startX = useSharedValue(0);
  const pan = Gesture.Pan()
    .activeOffsetX(SLOP)
    .failOffsetY(SLOP)
    .onBegin(({absoluteX}) => {
      hasSwiped.set(false);
      startX.set(absoluteX);
    })
    .onStart(() => hasSwiped.set(true))
    .onEnd(({absoluteX}) => {
      // `translationX` leaves out the way until the swipe was recognised.
      const travel = absoluteX - startX.get();
      if (Math.abs(travel) >= SWIPE_THRESHOLD) {
        scheduleOnRN(emitHeroBannerSwipe, MIRROR * travel < 0 ? 'left' : 'right');
      }
    });

  return (
    hasBanners && (
      <GestureDetector gesture={pan} touchAction="pan-y">
        <Pressable
          accessibilityRole="button"
          aria-label={text('home_open_banner', 'Open the offer')}
          onPress={() => (hasSwiped.get() ? hasSwiped.set(false) : emitHeroBannerClick())}
          style={styles.strip}
        />
      </GestureDetector>
    )
  );
}

const styles = StyleSheet.create({strip: {width: '100%', height: hp(132)}});
