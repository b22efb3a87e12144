import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {GestureDetector} from 'react-native-gesture-handler';
import Animated, {FadeIn} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {useBackRequest} from '@/device/backRequest';
import type {OpenStories} from '@/device/stories/types';
import {useText} from '@/hooks/useText';
import {hp, normalize, wp} from '@/utils/sizing';

import {StoryBars} from './StoryBars';
import {StoryWidget} from './StoryWidget';
import {useReaderMotion} from './useReaderMotion';
import {useStoryClock} from './useStoryClock';
import {useStoryPages} from './useStoryPages';

const HOLD_MS = 250;
const PAGE_MS = 6000;
/** Long enough to see what was picked. */
const ANSWERED_MS = 1500;

/** Stories over the whole app. Taps turn the pages, holding a page stops its time. */
export default function StoryReader({open}: {open: OpenStories}) {
  const text = useText();
  const {top, bottom} = useSafeAreaInsets();
  const {pull, motion, close} = useReaderMotion(open.onClose);
  const {shown, place, visit, picked, next, back, answer} = useStoryPages(open, close);
  const [isHeld, setHeld] = useState(false);
  const [loaded, setLoaded] = useState('');
  useBackRequest(true, close);

  const {story, page} = shown ?? {};
  const pageMs = page?.widget ? ANSWERED_MS : PAGE_MS;
  const waitsForAnswer = page?.widget && picked === undefined;
  const isRunning = !isHeld && !waitsForAnswer && loaded === page?.image;
  const progress = useStoryClock(visit, pageMs, isRunning, next);
  if (!story || !page) {
    return null;
  }
  const {ink, ground, widget, button} = page;
  const clear = `${ground}00`;

  const zone = (label: string, style: object, onPress: () => void) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      delayLongPress={HOLD_MS}
      onPressIn={() => setHeld(true)}
      onPressOut={() => setHeld(false)}
      // A long press only holds: without a handler it would count as a tap.
      onLongPress={() => {}}
      onPress={onPress}
      style={style}
    />
  );
  return (
    <GestureDetector gesture={pull}>
      <Animated.View
        accessibilityViewIsModal
        style={[StyleSheet.absoluteFill, styles.reader, {backgroundColor: ground}, motion]}>
        <Animated.View key={visit} entering={FadeIn.duration(200)} style={styles.pictureArea}>
          <Picture
            source={page.image}
            onLoadEnd={() => setLoaded(page.image)}
            style={StyleSheet.absoluteFill}
          />
          <Gradient colors={[ground, clear]} style={styles.upperVeil} />
          <Gradient colors={[clear, ground]} style={styles.lowerVeil} />
        </Animated.View>
        <View style={[StyleSheet.absoluteFill, styles.zones]}>
          {zone(text('story_previous', 'Previous'), styles.backZone, back)}
          {zone(text('story_next', 'Next'), styles.nextZone, next)}
        </View>

        <View pointerEvents="box-none" style={[styles.content, {paddingBottom: bottom + hp(32)}]}>
          <View pointerEvents="none" style={styles.words}>
            <CustomText type="H2" color={ink} accessibilityRole="header">
              {page.title}
            </CustomText>
            <CustomText type="P1" color={ink} style={styles.text}>
              {page.text}
            </CustomText>
          </View>
          {widget ? (
            <StoryWidget
              widget={widget}
              ink={ink}
              ground={ground}
              picked={picked}
              onPick={answer}
            />
          ) : null}
          {button ? (
            <Pressable
              accessibilityRole="button"
              onPress={() => open.onLink(button.url)}
              style={({pressed}) => [
                styles.button,
                {backgroundColor: ink},
                pressed && styles.pressed,
              ]}>
              <CustomText type="P1_BOLD" color={ground}>
                {button.text}
              </CustomText>
            </Pressable>
          ) : null}
        </View>

        <View pointerEvents="box-none" style={[styles.head, {top: top + hp(12)}]}>
          <StoryBars count={story.pages.length} current={place} progress={progress} color={ink} />
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={text('close', 'Close')}
            hitSlop={8}
            onPress={close}
            style={styles.close}>
            <Icon name="ri-close-line" size={26} color={ink} />
          </Pressable>
        </View>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  reader: {overflow: 'hidden'},
  pictureArea: {flex: 1, marginBottom: -hp(24)},
  upperVeil: {position: 'absolute', top: 0, start: 0, end: 0, height: hp(120)},
  lowerVeil: {position: 'absolute', bottom: 0, start: 0, end: 0, height: hp(160)},
  zones: {flexDirection: 'row'},
  backZone: {flex: 1},
  nextZone: {flex: 2},
  content: {gap: hp(24), paddingHorizontal: wp(24)},
  words: {gap: hp(8)},
  text: {opacity: 0.85},
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: hp(56),
    borderRadius: normalize(28),
  },
  pressed: {opacity: 0.8},
  head: {position: 'absolute', start: wp(16), end: wp(16), gap: hp(8)},
  close: {alignSelf: 'flex-end', padding: wp(4)},
});
