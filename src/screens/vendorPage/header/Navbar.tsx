import {memo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useAnimatedReaction} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {scheduleOnRN} from 'react-native-worklets';

import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {useText} from '@/hooks/useText';
import {useAnimatedList} from '@/screens/vendorPage/menu/model/AnimatedListProvider';
import {VendorInfoPageImages} from '@/screens/vendorPage/VendorInfoPageImages';
import {usePageVendor} from '@/shop/useVendorOf';
import {hp, wp} from '@/utils/sizing';

import {NavbarTitle} from './NavbarTitle';
import {BackButton, HeartButton, NavButton} from './NavButtons';
import {useNavbarActions} from './useNavbarActions';

/** From this offset on, share and heart give way to the title. */
const TITLE_FROM = 120;

type Props = {
  showSearchIcon?: boolean;
  /** On a picture or a dark banner, until the menu is scrolled. */
  isOnDark?: boolean;
};

export const Navbar = memo(function Navbar({showSearchIcon = false, isOnDark = false}: Props) {
  const text = useText();
  const insets = useSafeAreaInsets();
  const vendor = usePageVendor();
  const actions = useNavbarActions(vendor);
  const {isPrime} = useVerticalTheme();
  const {scrollY} = useAnimatedList();
  const [hasScrolled, setHasScrolled] = useState(false);
  useAnimatedReaction(
    () => scrollY.get() >= TITLE_FROM,
    (isPast, wasPast) => {
      if (isPast !== wasPast) {
        scheduleOnRN(setHasScrolled, isPast);
      }
    },
  );
  const showsTitle = hasScrolled || Boolean(vendor.hide_page_header);

  return (
    <View style={[styles.row, styles.bar, {paddingTop: Math.max(hp(16), insets.top)}]}>
      <FocusedStatusBar
        barStyle={(showsTitle ? isPrime : isOnDark) ? 'light-content' : 'dark-content'}
      />
      <BackButton onPress={actions.goBack} />
      <View style={styles.middle}>
        {showsTitle && <NavbarTitle vendorName={vendor.name_english} />}
      </View>
      {vendor.isMovaroCharity ? (
        <View style={styles.buttonPlace} />
      ) : (
        <View style={styles.row}>
          {showSearchIcon && (
            <NavButton
              iconName="search-line"
              accessibilityLabel={text('vendor_search', 'Search')}
              onPress={actions.onSearchClicked}
            />
          )}
          {!showsTitle && (
            <>
              <NavButton
                Icon={VendorInfoPageImages.vendor_share}
                accessibilityLabel={text('Access_share', 'Share')}
                onPress={actions.onShareClicked}
              />
              <HeartButton isFavourite={actions.isFavourite} onPress={actions.favouriteAction} />
            </>
          )}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  bar: {paddingHorizontal: wp(16), paddingBottom: hp(8)},
  middle: {flex: 1},
  buttonPlace: {width: wp(40)},
});
