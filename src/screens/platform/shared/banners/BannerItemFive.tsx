import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {BG_DEFAULT, PRIMARY, WHITE} from '@/constants/palette';
import {chosen} from '@/device/chosen';
import {haptic} from '@/device/haptics';
import type {BannerListItem} from '@/records/listingEntries';
import {wp} from '@/utils/sizing';

import {bannerKey} from './bannerItems';

const PER_ROW = 3;

const SMALL = {type: 'P3_SB', top: wp(16), picture: wp(44)} as const;
const MEDIUM = {type: 'P1_SB', top: wp(16), picture: wp(60)} as const;
const LARGE = {type: 'H2_SB', top: wp(22), picture: wp(72)} as const;

/** The tiles of a shorter last row stretch, and their content grows with them. */
function sizeOf(index: number, count: number) {
  const inItsRow = Math.min(PER_ROW, count - (index - (index % PER_ROW)));
  return inItsRow === 1 ? LARGE : inItsRow === 2 ? MEDIUM : SMALL;
}

type Props = {
  items: readonly BannerListItem[];
  onItemClicked: (banner: BannerListItem & {Selected: boolean}, isChosen: boolean) => void;
  SelectedFilterIds: readonly number[];
};

/** A grid of coloured tiles. */
export function BannerItemFive({items, onItemClicked, SelectedFilterIds}: Props) {
  return (
    <View style={styles.grid}>
      {items.map((banner, index) => {
        const {type, top, picture} = sizeOf(index, items.length);
        const isChosen = SelectedFilterIds.some(id => Number(id) === banner.filter_id);
        return (
          <Pressable
            key={bannerKey(banner, index)}
            accessibilityRole="button"
            {...chosen(isChosen)}
            onPress={() => {
              haptic('impactLight');
              onItemClicked({...banner, Selected: isChosen}, isChosen);
            }}
            style={[
              styles.tile,
              {backgroundColor: banner.bg_color || BG_DEFAULT},
              isChosen && styles.chosen,
            ]}>
            <Picture
              source={banner.banner_image}
              resizeMode="contain"
              style={[styles.picture, {width: picture, height: picture}]}
            />
            <CustomText
              type={type}
              color={banner.txt_color}
              line={2}
              style={[styles.name, {marginTop: top, marginEnd: picture * 0.8}]}>
              {banner.banner_name}
            </CustomText>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: wp(8), paddingHorizontal: wp(12)},
  tile: {
    flexBasis: '30%',
    flexGrow: 1,
    height: wp(80),
    overflow: 'hidden',
    borderRadius: wp(16),
    borderWidth: 4,
    borderColor: WHITE,
  },
  chosen: {borderColor: PRIMARY},
  picture: {position: 'absolute', end: 0, bottom: 0},
  name: {marginStart: wp(10)},
});
