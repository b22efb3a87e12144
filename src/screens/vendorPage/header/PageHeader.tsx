import Animated, {interpolateColor, useAnimatedStyle} from 'react-native-reanimated';

import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {useAnimatedList} from '@/screens/vendorPage/menu/model/AnimatedListProvider';
import {usePageVendor} from '@/shop/useVendorOf';

import {Navbar} from './Navbar';
import {RenderImage} from './RenderImage';
import {useLandingCategory} from './useLandingCategory';

/** A menu's first child: the banner lies behind the page, and the list begins below the bar. */
export function PageHeader() {
  const {image, app_image, hide_page_header} = usePageVendor();
  const category = useLandingCategory();
  const {scrollY} = useAnimatedList();
  const {transparent, container} = useVerticalTheme().theme;
  const ground = useAnimatedStyle(() => ({
    backgroundColor: hide_page_header
      ? container
      : interpolateColor(scrollY.get(), [100, 150], [transparent, container]),
  }));
  return (
    <>
      {!hide_page_header && <RenderImage imageURL={category?.image || image || app_image} />}
      <Animated.View style={ground}>
        <Navbar showSearchIcon />
      </Animated.View>
    </>
  );
}
