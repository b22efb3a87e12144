import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {useCustomModal} from '@/components/feedback';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {haptic} from '@/device/haptics';
import {ListEmptyScreen} from '@/screens/vendorPage/menu/list/ListEmptyScreen';
import {useTabListEvents} from '@/screens/vendorPage/menu/model/useTabListEvents';
import {useRouteVendorId} from '@/shop/useVendorOf';
import {useAppSelector} from '@/store/hooks';
import {
  getFilterListIsRefetching,
  getFilterListSorts,
  getFilterProducts,
  getIDListSelFilter,
} from '@/store/vendor/filteredSelectors';
import {hp} from '@/utils/sizing';

import {SortBy} from './SortBy';

/** The filter's title and the sort button of a filtered menu, or the word that nothing matches. */
export function FilterListHeader() {
  const {theme} = useVerticalTheme();
  const vendorId = useRouteVendorId();
  const filter = useAppSelector(getIDListSelFilter);
  const sort = useAppSelector(getFilterListSorts);
  const isEmpty = useAppSelector(
    state => getFilterProducts(state).length === 0 && !getFilterListIsRefetching(state),
  );
  const {openModal, closeModal} = useCustomModal();
  const {scrollToTop} = useTabListEvents();

  function openSorts() {
    haptic('impactLight');
    if (!sort?.items.length) {
      return;
    }
    const onSubmit = () => {
      scrollToTop();
      closeModal();
    };
    openModal({
      fullFlow: true,
      title: sort.header_title,
      children: (
        <SortBy items={sort.items} vendorId={vendorId} hasIDFilterEnabled onSubmit={onSubmit} />
      ),
    });
  }

  if (isEmpty) {
    return <ListEmptyScreen />;
  }
  return (
    filter && (
      <View style={styles.bar}>
        <CustomText
          type="H4"
          accessibilityRole="header"
          line={1}
          color={theme.text.primary}
          style={styles.title}>
          {filter.title}
        </CustomText>
        {sort?.header_title ? (
          <ButtonV2
            size="xs"
            variant="secondary"
            icon="ri-arrow-down-s-line"
            iconPosition="end"
            onPress={openSorts}>
            {sort.header_title}
          </ButtonV2>
        ) : null}
      </View>
    )
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: hp(12),
    paddingHorizontal: hp(12),
    paddingVertical: hp(8),
  },
  title: {flex: 1},
});
