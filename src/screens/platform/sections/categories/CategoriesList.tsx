import {memo, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {SectionCard} from '@/components/SectionCard';
import {Sheet} from '@/components/Sheet';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {CategoryTileItem} from '@/records/listingEntries';
import {hasLandingPage, useOpenVendor} from '@/shop/openVendor';
import {isCoffeeStampFlow} from '@/shop/vendorCard/useVendorPress';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {updateCategoryDetails} from '@/store/vendor/vendorProductlistSlice';
import {wp} from '@/utils/sizing';

import {type CategoryTile, ShowCategoryItems} from './ShowCategoryItems';

const COLUMNS = 4;
const USUAL_ROWS = 2;

type Section = {items: readonly CategoryTileItem[]; maxRows?: number};

/** A full grid gives its last cell to the "more" tile. */
function limitedTiles({items, maxRows}: Section): readonly CategoryTile[] {
  const cells = (maxRows || USUAL_ROWS) * COLUMNS;
  const [first] = items;
  return first && cells > 0 && items.length >= cells
    ? [...items.slice(0, cells - 1), {...first, isMoreItem: true}]
    : items;
}

function useOpenCategory() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const openVendor = useOpenVendor();

  return (tile: CategoryTileItem) => {
    // Asked before the tile's vertical becomes the current one.
    const isStamp = isCoffeeStampFlow(readState());
    const {category_id: id, banner_name: name_english} = tile;
    if (id !== undefined) {
      const category = {...tile, id, name_english};
      dispatch(updateCategoryDetails({vendor_id: tile.vendor_id, category}));
    }
    const event = {
      'Screen Name': 'PlatformCategoryItem',
      'Vendor Name': tile.name_english ?? '',
      'Vendor ID': tile.vendor_id,
      product_id: tile.product_id ?? '',
      'product name': tile.product_name ?? '',
      Zone: tile.zone_id ?? '',
      Zone_name: tile.zone_name ?? '',
      'Vendor Location': tile.location_name ?? '',
      From: 'PlatformCategoryItem',
    };
    openVendor(tile, event, {
      treasureId: tile.treasureId,
      ...(!hasLandingPage(tile) && {
        DesignType: tile.DesignType,
        item: tile,
        category_id: tile.category_id,
        infinite_scroll_disabled: tile.infinite_scroll_disabled ?? false,
        ...(isStamp && {is_stamp: true}),
      }),
    });
  };
}

type GridProps = {
  RowItem: Section;
  showAll?: boolean;
  togglePopup: (isOpen: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

function PlatformCategoryItem({RowItem, showAll, togglePopup, style}: GridProps) {
  const openCategory = useOpenCategory();
  function press(tile: CategoryTile) {
    haptic('impactLight');
    togglePopup(Boolean(tile.isMoreItem));
    if (!tile.isMoreItem) {
      openCategory(tile);
    }
  }
  return (
    <View style={[styles.grid, style]}>
      {(showAll ? RowItem.items : limitedTiles(RowItem)).map((tile, index) => (
        <ShowCategoryItems key={index} item={tile} onPress={press} />
      ))}
    </View>
  );
}

/** A few rows of categories, and a sheet with all of them. */
export const CategoriesList = memo(function CategoriesList({item}: {item: Section}) {
  const text = useText();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <SectionCard fullFlow style={styles.card}>
      <PlatformCategoryItem RowItem={item} togglePopup={setIsOpen} />
      <Sheet isOpen={isOpen} onClose={() => setIsOpen(false)} title={text('bottom_nav_more')}>
        <PlatformCategoryItem
          RowItem={item}
          showAll
          togglePopup={setIsOpen}
          style={styles.inSheet}
        />
      </Sheet>
    </SectionCard>
  );
});

const styles = StyleSheet.create({
  card: {paddingBottom: 4},
  grid: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: wp(6)},
  inSheet: {paddingTop: 25, paddingBottom: 50},
});
