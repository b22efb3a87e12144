import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {interpolate, useAnimatedStyle} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {_styles} from '@/components/theme';
import {colors} from '@/constants/palette';
import {setInert} from '@/device/inert';
import {hp, wp} from '@/utils/sizing';

import {BalancedRow} from './BalancedRow';
import {BAR_CURVE, BAR_END, BAR_ROW as BUTTONS, BAR_SIDE} from './barPlace';
import {SystemBar} from './SystemBar';
import {HeaderActions} from './topNavbar/HeaderActions';
import {LeaveButton} from './topNavbar/LeaveButton';
import {LocationButton} from './topNavbar/LocationButton';
import {TopNavbarMode, type TopNavbarProps} from './topNavbar/props';
import {SearchBar} from './topNavbar/SearchBar';
import {type HeaderLook, useHeaderLook} from './topNavbar/useHeaderLook';
import {useSearchCollapse} from './topNavbar/useSearchCollapse';
import {usePageTitle} from './usePageTitle';

export {TopNavbarMode};

const ROW = wp(50);
const GAP = wp(15);
const END_GAP = wp(8);
const WIDGET = wp(62);

/** The header of most screens: way out, title or delivery place, actions, and a search bar. */
export default function TopNavbar(props: TopNavbarProps) {
  const {mode = TopNavbarMode.Column, isLocationSelectionEnabled, isLocationCentered} = props;
  usePageTitle(props.title);
  const look = useHeaderLook();
  const {isCollapsed, collapse} = useSearchCollapse(props.scrollEventName);
  const [sides, setSides] = useState({start: 0, end: 0});

  const search = props.isSearchbarEnabled && <SearchBar {...props} look={look} />;
  const hasSearchRow = Boolean(search) && mode === TopNavbarMode.Column;
  const widgetRoom = hasSearchRow && props.aboveSearch ? WIDGET : 0;
  // A title that has faded out is still the page's heading.
  const isPlaceHidden = isCollapsed && Boolean(isLocationSelectionEnabled);

  const height = useAnimatedStyle(() => ({
    height: hasSearchRow ? ROW + (ROW + widgetRoom) * (1 - collapse.get()) : ROW,
  }));
  const middle = useAnimatedStyle(() => ({
    opacity: interpolate(collapse.get(), [0, 0.5], [1, 0], 'clamp'),
  }));
  const widget = useAnimatedStyle(() => ({
    opacity: interpolate(collapse.get(), [0, 0.2], [1, 0], 'clamp'),
  }));
  // Collapsed, the search bar stands between the buttons of the title row.
  const searchRow = useAnimatedStyle(() => ({
    transform: [{translateY: widgetRoom - (BUTTONS + GAP + widgetRoom) * collapse.get()}],
  }));
  const besideStart = useAnimatedStyle(() => ({
    width: collapse.get() * (sides.start && sides.start + GAP),
  }));
  const besideEnd = useAnimatedStyle(() => ({
    width: collapse.get() * (sides.end && sides.end + END_GAP),
  }));

  return (
    <View style={styles.layer}>
      {props.isFromModal ? (
        <Animated.View style={[styles.top, look.background]} />
      ) : (
        <SystemBar color={props.statusBarColor} isHero={look.isHero} style={look.background} />
      )}
      <Animated.View
        style={[
          styles.bar,
          look.background,
          !props.isFromCart &&
            !props.fromMarket && [_styles.shadow_bottom, !look.isHero && styles.curve],
          props.containerStyles,
        ]}>
        <Animated.View style={height}>
          <View style={styles.titleRow}>
            <BalancedRow
              isBalanced={!isLocationSelectionEnabled || isLocationCentered}
              onSides={setSides}
              start={<LeaveButton {...props} look={look} />}
              end={<HeaderActions {...props} look={look} />}>
              <Animated.View style={[middle, {pointerEvents: isCollapsed ? 'none' : 'auto'}]}>
                <View
                  ref={view => setInert(view, isPlaceHidden)}
                  aria-hidden={isPlaceHidden}
                  style={styles.middle}>
                  {isLocationSelectionEnabled ? (
                    <LocationButton {...props} look={look} />
                  ) : (
                    (Boolean(props.title) || hasSearchRow || !search) && (
                      <Title {...props} look={look} />
                    )
                  )}
                  {!hasSearchRow && search}
                </View>
              </Animated.View>
            </BalancedRow>
          </View>
          {widgetRoom > 0 && !isCollapsed && (
            <Animated.View style={[styles.widget, widget]}>{props.aboveSearch}</Animated.View>
          )}
          {hasSearchRow && (
            <Animated.View pointerEvents="box-none" style={[styles.searchRow, searchRow]}>
              <Animated.View pointerEvents="none" style={besideStart} />
              {search}
              <Animated.View pointerEvents="none" style={besideEnd} />
            </Animated.View>
          )}
        </Animated.View>
      </Animated.View>
    </View>
  );
}

function Title({title, titleColor, description, look}: TopNavbarProps & {look: HeaderLook}) {
  return (
    <View style={styles.title}>
      {title ? (
        <CustomText
          animated
          type="H5"
          line={1}
          textAlign="center"
          accessibilityRole="header"
          aria-level={1}
          style={[look.text, titleColor !== undefined && {color: titleColor}]}>
          {title}
        </CustomText>
      ) : null}
      {description ? (
        <CustomText
          type="P3"
          line={1}
          textAlign="center"
          color={look.isHero ? look.iconColor : colors.secondary.text}>
          {description}
        </CustomText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {zIndex: 1},
  top: {height: hp(12)},
  bar: {paddingHorizontal: BAR_SIDE, paddingBottom: BAR_END - (ROW - BUTTONS)},
  curve: {borderBottomStartRadius: BAR_CURVE, borderBottomEndRadius: BAR_CURVE},
  titleRow: {justifyContent: 'center', height: BUTTONS},
  middle: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10},
  title: {flex: 1},
  widget: {position: 'absolute', start: 0, end: 0, top: ROW},
  searchRow: {position: 'absolute', start: 0, end: 0, top: BUTTONS + GAP, flexDirection: 'row'},
});
