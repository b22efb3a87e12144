import {memo, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {SectionCard} from '@/components/SectionCard';
import {Sheet} from '@/components/Sheet';
import {BG_DEFAULT} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import type {VendorCategoryItem} from '@/records/listingEntries';
import {TitledSection} from '@/shop/TitledSection';
import {isCoffeeStampFlow} from '@/shop/vendorCard/useVendorPress';
import {useReadState} from '@/store/hooks';
import {normalize, wp} from '@/utils/sizing';

const ON_THE_PAGE = 6;

type TileProps = {
  item: VendorCategoryItem;
  isSmall?: boolean;
  onPress: (category: VendorCategoryItem) => void;
};

function VendorCategoryTile({item, isSmall = false, onPress}: TileProps) {
  const size = wp(isSmall ? 78 : 106.33);
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress(item)}
      style={[styles.tile, isSmall && styles.small]}>
      <Picture source={item.image} style={[styles.picture, {width: size, height: size}]} />
      <CustomText type="P3_MEDIUM" textAlign="center" line={2}>
        {item.name_english || item.title}
      </CustomText>
    </Pressable>
  );
}

type Props = {item: {Header: string; items: readonly VendorCategoryItem[]}};

/** Pictures that each lead to a vendor's filtered menu. "See All" shows the rest in a sheet. */
export const VendorCategories = memo(function VendorCategories({item: {Header, items}}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const go = useGo();
  const readState = useReadState();
  const close = () => setIsOpen(false);

  function showAll() {
    haptic('impactLight');
    setIsOpen(true);
  }

  function open({
    vendor_id,
    DesignType,
    infinite_scroll_disabled = false,
    filters,
  }: VendorCategoryItem) {
    go('Common', 'VendorDetails', {
      vendor_id,
      DesignType,
      infinite_scroll_disabled,
      filters,
      ...(isCoffeeStampFlow(readState()) && {is_stamp: true}),
    });
    haptic('impactLight');
    close();
  }

  const grid = (categories: readonly VendorCategoryItem[], isSmall: boolean) => (
    <View style={[styles.grid, isSmall && styles.inSheet]}>
      {categories.map((category, index) => (
        <VendorCategoryTile key={index} item={category} isSmall={isSmall} onPress={open} />
      ))}
    </View>
  );

  return (
    items.length > 0 && (
      <TitledSection title={Header} onSeeAll={showAll}>
        {grid(items.slice(0, ON_THE_PAGE), false)}
        <Sheet
          isOpen={isOpen}
          onClose={close}
          label={Header}
          // No pull closes it.
          closingSpeed={Infinity}
          header={
            <SectionCard
              title={Header}
              titleAlign="left"
              titleStyle={styles.sheetTitle}
              noVerticalMargin
              showClose
              onCloseClicked={close}
              onPress={close}
              style={styles.sheetHeader}
            />
          }>
          {grid(items, true)}
        </Sheet>
      </TitledSection>
    )
  );
});

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: wp(12),
    paddingHorizontal: wp(10),
    paddingVertical: wp(4),
  },
  tile: {alignItems: 'center', gap: wp(6), width: '33.33%', paddingHorizontal: wp(4)},
  inSheet: {paddingBottom: wp(24)},
  small: {width: '25%'},
  picture: {borderRadius: wp(12), backgroundColor: BG_DEFAULT},
  sheetHeader: {paddingStart: wp(4), paddingBottom: wp(8)},
  sheetTitle: {fontSize: normalize(20)},
});
