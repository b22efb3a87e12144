import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {
  runOnJS,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Layer} from '@/components/LayerHost';
import {useDismissal} from '@/components/sheet/openSheets';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, normalize, SCREEN_HEIGHT, wp} from '@/utils/sizing';

import {RenderSelectedAddress} from './RenderSelectedAddress';

const DIALOG = {role: 'dialog', 'aria-modal': true} as const;
const MOVE = {duration: 300};
/** A pull or a flick upwards that far closes the panel. */
const FAR = 150;
const FAST = 800;

type Props = {onConfirm: () => void; onChange: () => void; onClose: () => void};

/** Comes down from the top edge and asks whether orders still go to the same place. */
export function MovedPhonePanel(props: Props) {
  return (
    <Layer>
      <Panel {...props} />
    </Layer>
  );
}

function Panel({onConfirm, onChange, onClose}: Props) {
  const text = useText();
  const {top} = useSafeAreaInsets();
  const offset = useSharedValue(-SCREEN_HEIGHT);
  const opacity = useSharedValue(0);
  useEffect(() => {
    offset.set(withTiming(0, MOVE));
    opacity.set(withDelay(200, withTiming(1, MOVE)));
  }, [offset, opacity]);

  const leave = (then: () => void) => {
    offset.set(withTiming(-SCREEN_HEIGHT, MOVE));
    opacity.set(withTiming(0, {duration: 100}, finished => finished && runOnJS(then)()));
  };
  useDismissal(true, () => leave(onClose));

  const swipe = Gesture.Pan()
    .activeOffsetY([-10, 10])
    .onUpdate(({translationY}) => offset.set(Math.min(0, translationY)))
    .onEnd(({translationY, velocityY}) => {
      if (translationY < -FAR || velocityY < -FAST) {
        offset.set(withTiming(-SCREEN_HEIGHT, MOVE));
        opacity.set(withTiming(0, MOVE, finished => finished && runOnJS(onClose)()));
      } else {
        offset.set(withSpring(0, {mass: 1, damping: 20, stiffness: 90}));
      }
    });
  const panelStyle = useAnimatedStyle(() => ({transform: [{translateY: offset.get()}]}));
  const contentStyle = useAnimatedStyle(() => ({opacity: opacity.get()}));
  const title = text('still_deliver_here', 'Still delivering here?');

  return (
    <View style={StyleSheet.absoluteFill} {...DIALOG} aria-label={title}>
      <Animated.View style={[styles.backdrop, contentStyle]} />
      <GestureDetector gesture={swipe}>
        <Animated.View style={[styles.panel, {paddingTop: top + hp(24)}, panelStyle]}>
          <Animated.View style={[styles.content, contentStyle]}>
            <CustomText type="P2_MEDIUM" textAlign="center" color={colors.primary}>
              {title}
            </CustomText>
            <RenderSelectedAddress />
            <View style={styles.buttons}>
              <ButtonV2 flex size="medium" variant="secondary" onPress={() => leave(onChange)}>
                {text('change_place', 'Change')}
              </ButtonV2>
              <ButtonV2 flex size="medium" onPress={() => leave(onConfirm)}>
                {text('yes_deliver_here', 'Yes, here')}
              </ButtonV2>
            </View>
          </Animated.View>
          <View style={styles.handle} />
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.4)'},
  panel: {
    paddingBottom: hp(10),
    borderBottomStartRadius: normalize(32),
    borderBottomEndRadius: normalize(32),
    backgroundColor: colors.white,
  },
  content: {gap: hp(12)},
  buttons: {flexDirection: 'row', gap: wp(8), marginTop: hp(12), paddingHorizontal: wp(16)},
  handle: {
    alignSelf: 'center',
    width: wp(36),
    height: hp(5),
    marginTop: hp(16),
    borderRadius: 3,
    backgroundColor: 'rgba(0, 0, 0, 0.16)',
  },
});
