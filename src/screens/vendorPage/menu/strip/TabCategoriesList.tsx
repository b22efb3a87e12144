import {useDeferredValue, useEffect, useEffectEvent, useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import Animated, {interpolate, useAnimatedStyle} from 'react-native-reanimated';

import {useCustomModal} from '@/components/feedback';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {useAnimatedList} from '@/screens/vendorPage/menu/model/AnimatedListProvider';
import {SECTION_SIZES} from '@/screens/vendorPage/menu/model/constants';
import {useUnifiedData} from '@/screens/vendorPage/menu/model/useUnifiedData';
import AnalyticService from '@/services/analytics/AnalyticService';
import {usePageVendor, useRouteVendorId} from '@/shop/useVendorOf';
import {useAppSelector} from '@/store/hooks';
import {getHasFilter} from '@/store/vendor/menuSelectors';
import {hp} from '@/utils/sizing';

import {CategoryInfoContent} from './CategoryInfoContent';
import {FilterListHeader} from './FilterListHeader';
import {ProductCategoryItem} from './ProductCategoryItem';
import {categoryProperties} from './recordCategoryClick';
import {type ChipsHandle, TabFiltersList} from './TabFiltersList';
import {useSideways} from './useSideways';

export type ChooseCategory = (id: number | null, position: number) => void;

const LAYOUT_MS = 100;
/** More than a phone shows side by side. */
const FIRST_ENTRIES = 8;

/** The first row of a menu: the category strip, and under it the chips or the filter's header. */
export function TabCategoriesList({chooseCategory}: {chooseCategory?: ChooseCategory}) {
  const {theme} = useVerticalTheme();
  const vendor = usePageVendor();
  const vendorId = useRouteVendorId();
  const {openModal, closeModal} = useCustomModal();
  const {scrollY, hasIDFilterEnabled} = useAnimatedList();
  const {tabListData, activeTabIndex} = useUnifiedData({skipProcessFlattenSections: true});
  const hasFilter = useAppSelector(state => getHasFilter(state, vendorId));
  const chips = useRef<ChipsHandle>(null);
  const strip = useSideways();
  const entries = useRef<View>(null);
  const activeEntry = useRef<View>(null);

  // A long menu's further entries are drawn after its first products, which need not wait for them.
  const entryCount = useDeferredValue(Infinity, activeTabIndex + FIRST_ENTRIES);

  // The bar above ends between two pixels: without the rim, rows would shine through there.
  const ground = {backgroundColor: theme.container, boxShadow: `0 -2px 0 ${theme.container}`};
  const corners = useAnimatedStyle(() => {
    const radius = interpolate(scrollY.get(), [0, 65], [24, 0], 'clamp');
    // What is animated reaches a browser as it is, and CSS does not know "borderTopStartRadius".
    return {borderTopLeftRadius: radius, borderTopRightRadius: radius};
  });

  // Only the active entry is measured: a long menu has dozens.
  const showActiveEntry = useEffectEvent((animated: boolean) => {
    if (entries.current) {
      activeEntry.current?.measureLayout(entries.current, (x, _, width) =>
        strip.showAtStart({x, width}, animated),
      );
    }
  });
  const isLaidOut = useRef(false);
  useEffect(() => {
    if (isLaidOut.current) {
      return showActiveEntry(true);
    }
    const timer = setTimeout(() => {
      isLaidOut.current = true;
      showActiveEntry(false);
    }, LAYOUT_MS);
    return () => clearTimeout(timer);
  }, [activeTabIndex]);

  function choose(position: number) {
    const {id, name_english = '', has_info_modal, modal} = tabListData[position] ?? {};
    chooseCategory?.(id || null, position);
    chips.current?.resetScroll();
    if (has_info_modal && modal) {
      const properties = categoryProperties(vendor, name_english, id);
      AnalyticService.recordEvent('modal_pre_order_viewed', null, properties);
      openModal({
        fullFlow: true,
        children: <CategoryInfoContent modal={modal} onClose={closeModal} />,
      });
    }
  }

  return (
    <Animated.View style={[styles.container, ground, corners]}>
      {tabListData.length >= 2 && (
        <View style={styles.strip}>
          <View style={[styles.border, {backgroundColor: theme.card}]} />
          <ScrollView {...strip.props}>
            <View ref={entries} collapsable={false} style={styles.entries}>
              {tabListData.slice(0, entryCount).map(({id, name_english}, position) => (
                <ProductCategoryItem
                  key={id}
                  id={id}
                  title={name_english}
                  position={position}
                  isActive={position === activeTabIndex}
                  vendor={vendor}
                  onPress={choose}
                  ref={position === activeTabIndex ? activeEntry : undefined}
                />
              ))}
            </View>
          </ScrollView>
        </View>
      )}
      {hasIDFilterEnabled ? <FilterListHeader /> : hasFilter && <TabFiltersList ref={chips} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: {overflow: 'hidden'},
  strip: {height: SECTION_SIZES.TAB},
  entries: {flexDirection: 'row'},
  // Behind the entries, so that the underline lies on it.
  border: {position: 'absolute', start: 0, end: 0, bottom: 0, height: hp(3)},
});
