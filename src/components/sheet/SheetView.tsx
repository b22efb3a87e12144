import {useEffect, useRef, useState} from 'react';
import {
  KeyboardAvoidingView,
  type LayoutChangeEvent,
  Pressable,
  StyleSheet,
  View,
} from 'react-native';
import {Gesture, GestureDetector, type GestureType} from 'react-native-gesture-handler';
import Animated, {useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useBackRequest} from '@/device/backRequest';
import {useDialogFocus} from '@/device/dialogFocus';
import {guardSecondPress, guardUnread} from '@/utils/secondPress';
import {hp, wp} from '@/utils/sizing';

import {useCloser} from './openSheets';
import {SheetHeader} from './SheetHeader';
import {SheetScroll, SheetScrollContext} from './SheetScroll';
import type {SheetCause, SheetProps} from './types';
import {useSheetMotion} from './useSheetMotion';

const DIALOG = {role: 'dialog', 'aria-modal': true} as const;

type Part = 'room' | 'header' | 'body' | 'footer';

/**
 * Lets the sheet's pull and what scrolls in it follow one finger. The scrolling side asks for that:
 * the pull would know no list that comes after it was drawn.
 */
function shareFinger() {
  const pull: {current: GestureType | undefined} = {current: undefined};
  const native = Gesture.Native()
    .shouldCancelWhenOutside(false)
    .simultaneousWithExternalGesture(pull);
  return {pull, native};
}

/** What the host draws for one sheet, until it has left the screen. */
export function SheetView({
  isOpen,
  onClose,
  onClosed,
  onGone,
  children,
  title,
  subtitle,
  action,
  header,
  footer,
  label = title,
  height,
  asks = false,
  isDismissible = true,
  closingSpeed,
  handle = isDismissible ? 'above' : 'none',
  handleColor = 'rgba(0, 0, 0, 0.16)',
  scrolls = height === undefined,
  overflows = false,
  backgroundColor = '#FFFFFF',
  cornerRadius = 32,
}: SheetProps & {onGone: () => void}) {
  const dialog = useDialogFocus();
  const insets = useSafeAreaInsets();
  const cause = useRef<SheetCause>('code');
  const sizes = useRef<Partial<Record<Part, number>>>({});
  const [isTaller, setTaller] = useState(false);
  const scrollY = useSharedValue(0);
  const [{pull, native}] = useState(shareFinger);

  const ask = (by: SheetCause) => {
    cause.current = by;
    onClose(by);
  };
  const motion = useSheetMotion({
    isOpen,
    canSwipe: isDismissible,
    closingSpeed,
    scrollY,
    onSwipe: () => ask('swipe'),
    onGone: () => {
      onGone();
      onClosed?.(cause.current);
    },
  });
  useEffect(() => {
    if (isOpen && asks) {
      guardUnread();
    } else if (isOpen || cause.current !== 'swipe') {
      guardSecondPress();
    }
    if (isOpen) {
      cause.current = 'code';
    }
  }, [isOpen, asks]);
  const back = () => isDismissible && ask('back');
  useBackRequest(isOpen, back);
  useCloser(isOpen && isDismissible, () => ask('page'));

  const measure = (part: Part, size: number) => {
    sizes.current[part] = size;
    const {room, header: top, body, footer: bottom} = sizes.current;
    if (room === undefined || top === undefined || body === undefined || bottom === undefined) {
      return;
    }
    const wanted = height ?? top + body + bottom;
    const highest = room - insets.top - 12;
    const shown = Math.min(wanted, highest);
    setTaller(top + body + bottom > shown);
    motion.resize(shown);
  };
  const measured =
    (part: Part) =>
    ({nativeEvent}: LayoutChangeEvent) =>
      measure(part, nativeEvent.layout.height);

  const corners = {borderTopStartRadius: cornerRadius, borderTopEndRadius: cornerRadius};
  return (
    <View
      ref={dialog}
      style={StyleSheet.absoluteFill}
      pointerEvents={isOpen ? 'auto' : 'none'}
      {...DIALOG}
      aria-label={label}
      onAccessibilityEscape={back}>
      <Animated.View style={[styles.backdrop, motion.backdropStyle]}>
        <Pressable
          style={styles.fill}
          // Screen readers go back instead.
          aria-hidden
          tabIndex={-1}
          onPress={() => isDismissible && ask('overlay')}
        />
      </Animated.View>
      <KeyboardAvoidingView behavior="padding" style={styles.fill} pointerEvents="box-none">
        <View style={styles.room} pointerEvents="box-none" onLayout={measured('room')}>
          <Animated.View style={[styles.sheet, motion.sheetStyle]}>
            <View style={[styles.part, corners, {backgroundColor}, !overflows && styles.clipped]}>
              <GestureDetector gesture={motion.pull(false)}>
                <View style={styles.header} onLayout={measured('header')}>
                  {handle !== 'none' && (
                    <View style={[styles.handleRoom, handle === 'over' && styles.over]}>
                      <View style={[styles.handle, {backgroundColor: handleColor}]} />
                    </View>
                  )}
                  {title ? (
                    <View style={handle !== 'above' && styles.belowEdge}>
                      <SheetHeader
                        title={title}
                        subtitle={subtitle}
                        action={action}
                        onClose={isDismissible ? () => ask('cross') : undefined}
                      />
                    </View>
                  ) : null}
                  {header}
                </View>
              </GestureDetector>
              <SheetScrollContext value={{scrollY, offset: motion.offset, native}}>
                <GestureDetector gesture={motion.pull(true).withRef(pull)}>
                  <View style={styles.part}>
                    {scrolls ? (
                      <SheetScroll
                        style={styles.fill}
                        scrollEnabled={isTaller}
                        onContentSizeChange={(_, size) => measure('body', size)}>
                        {children}
                      </SheetScroll>
                    ) : (
                      <View style={height !== undefined && styles.fill} onLayout={measured('body')}>
                        {children}
                      </View>
                    )}
                  </View>
                </GestureDetector>
              </SheetScrollContext>
              <View onLayout={measured('footer')}>{footer}</View>
            </View>
          </Animated.View>
        </View>
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  /**
   * As high as its content until the sheet has a height. With `flex: 1` a phone would give it none, header
   * and footer would measure nothing, and the sheet would never come up.
   */
  part: {flexGrow: 1, flexShrink: 1},
  backdrop: {position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.5)'},
  room: {flex: 1, justifyContent: 'flex-end', alignItems: 'center'},
  sheet: {width: '100%', maxWidth: 480},
  clipped: {overflow: 'hidden'},
  header: {zIndex: 1},
  belowEdge: {paddingTop: hp(12)},
  handleRoom: {alignItems: 'center', paddingVertical: hp(8)},
  over: {position: 'absolute', top: 0, start: 0, end: 0},
  handle: {width: wp(36), height: hp(5), borderRadius: 3},
});
