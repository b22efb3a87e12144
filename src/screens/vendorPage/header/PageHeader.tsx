import Animated, {interpolateColor, useAnimatedStyle} from 'react-native-reanimated';

import {isDarkColor} from '@/components/headers/isDarkColor';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {useAnimatedList} from '@/screens/vendorPage/menu/model/AnimatedListProvider';
import {usePageVendor} from '@/shop/useVendorOf';
import {useAppSelector} from '@/store/hooks';

import {Navbar} from './Navbar';
import {RenderImage} from './RenderImage';
import {useLandingCategory} from './useLandingCategory';

/** A menu's first child: the banner lies behind the page, and the list begins below the bar. */
export function PageHeader() {
  const {image, app_image, hide_page_header} = usePageVendor();
  const picture = useLandingCategory()?.image || image || app_image;
  const {scrollY} = useAnimatedList();
  const {theme, isPrime} = useVerticalTheme();
  const {transparent, container} = theme;
  const colour = useAppSelector(
    state => state.splash.splashData.background_image?.watermarkLogoColorCode,
  );
  const isDark = Boolean(picture) || (colour ? isDarkColor(colour) : isPrime);
  const ground = useAnimatedStyle(() => ({
    backgroundColor: hide_page_header
      ? container
      : interpolateColor(scrollY.get(), [100, 150], [transparent, container]),
  }));
  return (
    <>
      {!hide_page_header && <RenderImage imageURL={picture} />}
      <Animated.View style={ground}>
        <Navbar showSearchIcon isOnDark={isDark} />
      </Animated.View>
    </>
  );
}
