import {Pressable, StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {AnimatedSuffixText} from '@/components/AnimatedSuffixText';
import {CustomText} from '@/components/CustomText';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {locationName} from '@/components/headers/topNavbar/locationName';
import {useLocationPress} from '@/components/headers/topNavbar/useLocationPress';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useGo} from '@/hooks/useGo';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useText} from '@/hooks/useText';
import {arabicLine} from '@/i18n/bidi';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

import {BAR_GAP, SEARCH_HEIGHT, TOP_ROW_HEIGHT, useConstants} from './AnimationProvider';
import {BarButtons, BarIcon} from './BarButtons';
import {type BarLook, useHomeAnimation} from './useHomeAnimation';

function LocationChip({look}: {look: BarLook}) {
  const text = useText();
  const details = useAppSelector(state => state.app.deliveryDetails);
  const isSignedIn = useAppSelector(state => state.auth.isLogin);
  const handleOnLocationPress = useLocationPress({});
  const name =
    // The chip shortens a long name itself.
    locationName({details, isSignedIn, isFromBuyAndDeliver: true, isCentered: false}) ||
    text('home_choose_place', 'Choose where to deliver');
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={`${text('Delivering_to', 'Delivering to')} ${name}`}
      hitSlop={8}
      onPress={handleOnLocationPress}
      style={styles.chip}>
      <BarIcon name="map-pin-line" look={look} />
      <CustomText
        animated
        type="DM_SANS_BOLD_14"
        line={1}
        style={[styles.name, look.animatedTextColor]}>
        {arabicLine(name)}
      </CustomText>
      <BarIcon name="arrow-down-s-line" look={look} />
    </Pressable>
  );
}

function SearchField({look}: {look: BarLook}) {
  const text = useText();
  const go = useGo();
  const isSeen = useIsSeen();
  const words = [
    text('home_hint_pizza', 'pizza'),
    text('home_hint_burger', 'burger'),
    text('home_hint_pasta', 'pasta'),
  ];

  function handleOnSearchPress() {
    AnalyticService.recordEvent('Main Search Clicked', null, {screenName: 'Platform'});
    AnalyticService.recordEvent('home_click', null, {click_source: 'search_bar', ui_block: 'hero'});
    go('Common', 'SearchVendor', {its_from_landing_page: true});
  }

  return (
    <Pressable
      accessibilityRole="button"
      aria-label={text('home_search', 'Search shops and dishes')}
      onPress={handleOnSearchPress}>
      {/* The words change while they are read. */}
      <Animated.View aria-hidden style={[styles.field, look.animatedFieldBackground]}>
        <Icon name="search-line" size={hp(20)} color={colors.TextSelected} />
        <AnimatedSuffixText
          preText={text('home_search_for', 'Search for')}
          // A single word stands still.
          suffixes={isSeen ? words : words.slice(0, 1)}
        />
      </Animated.View>
    </Pressable>
  );
}

/** Floats over the hero, and turns white when the list comes up. */
export function AppBar() {
  const look = useHomeAnimation();
  const {top} = useConstants();
  const isOnLight = look.scrollStarted || look.hasDarkText;
  return (
    <Animated.View
      style={[
        styles.bar,
        {paddingTop: top},
        look.scrollStarted && styles.raised,
        look.animatedBarBackground,
      ]}>
      <FocusedStatusBar barStyle={isOnLight ? 'dark-content' : 'light-content'} />
      <View style={styles.row}>
        <View style={styles.place}>
          <LocationChip look={look} />
        </View>
        <BarButtons look={look} />
      </View>
      <SearchField look={look} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    gap: BAR_GAP,
    paddingBottom: BAR_GAP,
    paddingHorizontal: wp(16),
    borderBottomStartRadius: hp(24),
    borderBottomEndRadius: hp(24),
  },
  raised: {boxShadow: '0 4px 10px -4px rgba(41, 48, 65, 0.20)'},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(11), height: TOP_ROW_HEIGHT},
  place: {flex: 1, flexDirection: 'row'},
  chip: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: wp(4)},
  name: {flexShrink: 1},
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    height: SEARCH_HEIGHT,
    paddingHorizontal: wp(12),
    borderRadius: SEARCH_HEIGHT / 2,
  },
});
