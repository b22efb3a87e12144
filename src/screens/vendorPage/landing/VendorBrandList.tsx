import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {List} from '@/components/List';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import type {BrandSection, BrandTile} from '@/records/vendorLanding';
import AnalyticService from '@/services/analytics/AnalyticService';
import {TitledSection} from '@/shop/TitledSection';
import {chunks} from '@/utils/chunks';
import {wp} from '@/utils/sizing';

import {assistantMark, type LandingPage} from './landingPage';

type Form = BrandSection['item_type'];

const BOXES = {
  custom_list_group_small: {width: wp(68), height: wp(68), margin: wp(6)},
  custom_list_group_large: {width: wp(96), height: wp(124), margin: wp(6)},
  custom_list_group_small_2_line: {
    width: wp(89),
    height: wp(66),
    marginStart: wp(4),
    marginEnd: wp(4),
  },
} satisfies Record<Form, object>;

/** Columns of two. "horizontal" fills the upper line first; else each column is filled in turn. */
export function chunkArray<Tile>(tiles: readonly Tile[], ranking?: string): Tile[][] {
  const half = Math.ceil(tiles.length / 2);
  return ranking === 'horizontal'
    ? tiles
        .slice(0, half)
        .map((tile, index) => [tile, ...tiles.slice(index + half, index + half + 1)])
    : chunks(tiles, 2);
}

function BrandItem({item, form, page}: {item: BrandTile; form: Form; page: LandingPage}) {
  const go = useGo();
  const {list_id, title} = item;
  const {name_english: vendor_name = '', location_name = ''} = page.vendor;

  function openList() {
    haptic('impactLight');
    const islarge = form === 'custom_list_group_large';
    AnalyticService.recordEvent(
      islarge ? 'Brand Item Large Clicked' : 'Brand Item Small Clicked',
      null,
      {
        'Screen Name': 'Vendor Landing Page',
        'Vendor Name': vendor_name,
        'Vendor ID': page.vendorId,
        'Vendor Location': location_name,
        'List ID': list_id ?? '',
        Title: title,
      },
    );
    go('Common', 'ProductSearch', {
      categoryPlaceHolder: true,
      vendor_id: page.vendorId,
      list_id: list_id ?? '',
      buttonDetails: {key: title},
      vendor_name,
      pageTitle: title,
      ...assistantMark(page),
    });
  }

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      activeOpacity={0.8}
      onPress={openList}
      style={[styles.tile, BOXES[form]]}>
      <Picture source={item.vendor_logo || item.image} style={StyleSheet.absoluteFill} />
    </TouchableOpacity>
  );
}

/** The vendor's own lists, mostly brands, as tiles in one line or two. */
export function VendorBrandList({item, page}: {item: BrandSection; page: LandingPage}) {
  const {item_type: form, items, ranking_type} = item;
  const twoRows = form === 'custom_list_group_small_2_line';
  return (
    <TitledSection title={item.title}>
      <List
        horizontal
        data={twoRows ? chunkArray(items, ranking_type) : chunks(items, 1)}
        keyExtractor={(_, index) => String(index)}
        estimatedItemSize={BOXES[form].width}
        contentContainerStyle={styles.ends}
        renderItem={({item: column}) => (
          <View style={twoRows && styles.column}>
            {column.map((tile, index) => (
              <BrandItem key={index} item={tile} form={form} page={page} />
            ))}
          </View>
        )}
      />
    </TitledSection>
  );
}

const styles = StyleSheet.create({
  ends: {paddingHorizontal: wp(12)},
  column: {gap: wp(12), paddingVertical: wp(5)},
  tile: {borderWidth: 1, borderColor: colors.border, borderRadius: wp(20), overflow: 'hidden'},
});
