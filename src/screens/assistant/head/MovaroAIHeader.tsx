/*
 * Lays a bar with close button, title, basket and menu button over the conversation, and owns
 * whether the menu is open. The commands pass through it untouched to `useMenuEntries`, whose
 * entries HeaderMenu draws inside the animated dropdown. It also measures the basket button and
 * hands its centre to the animation provider. The layers depend on their order: ground, bar, a
 * cover that catches presses outside the menu, then the menu itself.
 */
import {useRef, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {BAR_END, BAR_ROW, BAR_SIDE, useBarBottom, useBarTop} from '@/components/headers/barPlace';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {usePageTitle} from '@/components/headers/usePageTitle';
import {Icon} from '@/components/Icon';
import {useDismissal} from '@/components/sheet/openSheets';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {useMovaroAIAnimation} from '@/screens/assistant/animation/MovaroAIAnimationProvider';
import {AICharHead} from '@/screens/assistant/look/AICharHead';
import {useScreenSize, wp} from '@/utils/sizing';

import {AnimatedDropdownContent} from './AnimatedDropdownContent';
import {HeaderMenu} from './HeaderMenu';
import {HEADER_FADE, HeaderSvgBackground} from './HeaderSvgBackground';
import {type MenuCommands, useMenuEntries} from './menuEntries';
import {PressableScale} from './PressableScale';

/**
 * Everything but the two handlers below is gathered into `commands`, so a new menu command needs
 * no change in the header's parameters.
 */
type Props = MenuCommands & {
  /** Leaves the assistant. */
  onClose: () => void;
  onLogoLongPress: () => void;
};

/** How far the header reaches over the conversation, its fade left out. */
export const useHeaderHeight = useBarBottom;

/** Floats over the top of the conversation. Its menu lies over all of it. */
export function MovaroAIHeader({onClose, onLogoLongPress, ...commands}: Props) {
  const text = useText();
  const top = useBarTop();
  // Without the fade: the ground is drawn HEADER_FADE taller, while the menu hangs from this
  // height.
  const height = useHeaderHeight();
  const {width} = useScreenSize();
  // While open, the cover lies over the bar as well, so a press on the menu button then lands on
  // the cover and closes the menu. The dropdown comes after the cover and stays pressable.
  const [isMenuOpen, setMenuOpen] = useState(false);
  // One way to close for all: the dismissal, the cover and each entry of the menu.
  const closeMenu = () => setMenuOpen(false);
  useDismissal(isMenuOpen, closeMenu);
  const entries = useMenuEntries(commands, closeMenu);

  // At 0 the basket button is not drawn, nor does the menu list it.
  const {cartItemsCount: count, onBasketPress} = commands;
  // Filled only while the basket button is mounted, hence the optional call when measuring.
  const basket = useRef<View>(null);
  const {updateTargetPosition} = useMovaroAIAnimation();
  // Runs whenever the button is laid out, as its place shifts with the screen. The button is
  // square, so its width serves for both axes: at x 300, y 50 and a side of 40 the centre is 320,
  // 70. These are window coordinates, not those of the header.
  const tellPlace = () =>
    basket.current?.measureInWindow((x, y, side) =>
      updateTargetPosition(x + side / 2, y + side / 2),
    );
  const title = text('movaroAI_title', 'Movaro AI');
  usePageTitle(title);
  return (
    <View style={styles.layer}>
      <FocusedStatusBar barStyle="dark-content" />
      <HeaderSvgBackground width={width} height={height + HEADER_FADE} />
      <View style={[styles.bar, {paddingTop: top}]}>
        <View style={styles.side}>
          <PressableScale onPress={onClose} accessibilityLabel={text('close', 'Close')}>
            <Icon name="close-line" size={wp(20)} color={colors.TextSelected} />
          </PressableScale>
        </View>
        <Pressable tabIndex={-1} onLongPress={onLogoLongPress} style={styles.title}>
          <AICharHead width={wp(32)} height={wp(32)} />
          <CustomText
            type="P1_SB"
            line={1}
            color={colors.TextSelected}
            accessibilityRole="header"
            aria-level={1}
            style={styles.name}>
            {title}
          </CustomText>
        </Pressable>
        <View style={[styles.side, styles.end]}>
          {count > 0 && (
            <PressableScale
              onPress={onBasketPress}
              refSetter={basket}
              onLayout={tellPlace}
              accessibilityLabel={`${text('basket', 'Basket')}, ${count}`}>
              <Icon name="shopping-bag-line" size={wp(20)} color={colors.TextSelected} />
              <View style={styles.badge}>
                <CustomText type="P5_MEDIUM" color={colors.white}>
                  {count}
                </CustomText>
              </View>
            </PressableScale>
          )}
          <PressableScale
            aria-expanded={isMenuOpen}
            accessibilityLabel={text('assistant_menu', 'Menu')}
            onPress={() => setMenuOpen(!isMenuOpen)}>
            <Icon name="more-fill" size={wp(20)} color={colors.TextSelected} />
          </PressableScale>
        </View>
      </View>
      {isMenuOpen && (
        <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={closeMenu} />
      )}
      <AnimatedDropdownContent visible={isMenuOpen} style={[styles.menu, {top: height}]}>
        <HeaderMenu entries={entries} />
      </AnimatedDropdownContent>
    </View>
  );
}

/**
 * Height and least width are equal, so one digit sits in a circle; a longer count widens it into a
 * pill.
 */
const BADGE = wp(16);

/**
 * `box-none` on layer and bar lets touches between the buttons reach the conversation. Both sides
 * have the same width, room for two buttons and a gap, though the left holds only one: that keeps
 * the title in the middle whether the basket is there or not.
 */
const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'box-none'},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: BAR_SIDE,
    paddingBottom: BAR_END,
    pointerEvents: 'box-none',
  },
  side: {flexDirection: 'row', gap: wp(8), width: BAR_ROW * 2 + wp(8)},
  end: {justifyContent: 'flex-end'},
  title: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(6),
  },
  name: {flexShrink: 1},
  badge: {
    position: 'absolute',
    top: 0,
    end: 0,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: BADGE,
    height: BADGE,
    paddingHorizontal: wp(3),
    borderRadius: BADGE / 2,
    backgroundColor: colors.primary,
  },
  menu: {position: 'absolute', end: BAR_SIDE},
});
