import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {selectProSubscription} from '@/store/proSubscription/proSubscriptionSlice';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

import {Block} from './Block';

const COLUMN = wp(72);
const STEP_MS = 4000;
const ONWARD = isRTL() ? 1 : -1;

/** The brands with free delivery, as a section of its own. */
export function AnimatedBrandList() {
  const text = useText();
  const brands = useAppSelector(state => selectProSubscription(state).pro_vendors);
  if (!brands?.vendors.length) {
    return null;
  }
  return (
    <Block title={brands.title || text('pro_free_delivery_on', 'Get unlimited Free delivery On')}>
      <GlidingColumns columns={brands.vendors} />
      {brands.description ? (
        <CustomText type="P3" color={colors.TextUnselected}>
          {brands.description}
        </CustomText>
      ) : null}
    </Block>
  );
}

/** Not a `Carousel`: it has no pages to rest on. */
function GlidingColumns({columns}: {columns: {icon: string}[][]}) {
  const isSeen = useIsSeen();
  const count = columns.length;
  const round = count * COLUMN;
  const travelled = useSharedValue(0);

  const glide = () => {
    'worklet';
    const timing = {duration: count * STEP_MS, easing: Easing.linear};
    travelled.set(withRepeat(withTiming(travelled.get() + round, timing), -1));
  };
  useEffect(() => {
    if (isSeen) {
      glide();
    }
    return () => cancelAnimation(travelled);
  });
  const drag = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .failOffsetY([-5, 5])
    .onChange(({changeX}) => travelled.set(travelled.get() + changeX * ONWARD))
    .onEnd(glide);
  const moving = useAnimatedStyle(() => ({
    transform: [{translateX: ONWARD * (((travelled.get() % round) + round) % round)}],
  }));

  // The first columns stand once more at the end, so that a round closes without a jump.
  const length = count + Math.ceil(SCREEN_WIDTH / COLUMN);
  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View aria-hidden style={styles.window}>
        <Animated.View style={[styles.belt, {width: length * COLUMN}, moving]}>
          {Array.from({length}, (_, place) => (
            <View key={place} style={styles.column}>
              {columns[place % count]?.map(({icon}, index) => (
                <Picture
                  key={index}
                  source={{uri: icon}}
                  resizeMode="contain"
                  style={styles.brand}
                />
              ))}
            </View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  window: {height: wp(136), marginHorizontal: -16, overflow: 'hidden'},
  belt: {flexDirection: 'row', pointerEvents: 'none'},
  column: {width: COLUMN, gap: wp(8)},
  brand: {width: wp(64), height: wp(64), borderRadius: 16},
});
