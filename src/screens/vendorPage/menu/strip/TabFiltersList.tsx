import {type Ref, useImperativeHandle} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {useCustomModal} from '@/components/feedback';
import {chosen} from '@/device/chosen';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {MenuChip} from '@/records/menu';
import {useTabListEvents} from '@/screens/vendorPage/menu/model/useTabListEvents';
import {usePageVendor, useRouteVendorId} from '@/shop/useVendorOf';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {getFilters, getSelectedFilter, getTabList} from '@/store/vendor/menuSelectors';
import {setFilter} from '@/store/vendor/vendorProductlistSlice';
import {hp, normalize} from '@/utils/sizing';

import {recordCategoryClick} from './recordCategoryClick';
import {SortBy} from './SortBy';
import {useSideways} from './useSideways';

export type ChipsHandle = {resetScroll: () => void};

/** The chips under the strip: each filters the menu, or opens the sort sheet. */
export function TabFiltersList({ref}: {ref?: Ref<ChipsHandle>}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const vendor = usePageVendor();
  const vendorId = useRouteVendorId();
  const chips = useAppSelector(state => getFilters(state, vendorId));
  const selected = useAppSelector(state => getSelectedFilter(state, vendorId));
  const hasTabs = useAppSelector(state => getTabList(state, vendorId).length > 0);
  const {openModal, closeModal} = useCustomModal();
  const {scrollToTop} = useTabListEvents();
  const row = useSideways();
  useImperativeHandle(ref, () => ({resetScroll: () => row.scrollTo(0, true)}));

  function choose({title, category_id, items, header_title}: MenuChip) {
    haptic('impactLight');
    recordCategoryClick(vendor, title, category_id);
    if (!items) {
      dispatch(setFilter({vendor_id: vendorId, id: category_id ?? 0}));
      return scrollToTop();
    }
    const onSubmit = () => {
      closeModal();
      scrollToTop();
    };
    openModal({
      fullFlow: true,
      title: header_title || text('categories', 'Categories'),
      children: <SortBy items={items} vendorId={vendorId} onSubmit={onSubmit} />,
    });
  }

  if (!hasTabs || chips.length === 0) {
    return null;
  }
  return (
    <ScrollView {...row.props} contentContainerStyle={styles.row}>
      {chips.map((chip, position) => {
        const isSelected = selected ? selected === chip.category_id : Boolean(chip.is_selected);
        return (
          <ButtonV2
            key={position}
            size="xs"
            variant={isSelected ? 'dark' : 'secondary'}
            {...chosen(isSelected)}
            icon={chip.items?.length ? 'ri-arrow-down-s-line' : undefined}
            iconPosition="end"
            labelStyle={styles.label}
            onPress={() => choose(chip)}>
            {chip.title}
          </ButtonV2>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {gap: hp(12), paddingTop: hp(14), paddingBottom: hp(10), paddingHorizontal: hp(8)},
  label: {fontSize: normalize(14), fontWeight: '500'},
});
