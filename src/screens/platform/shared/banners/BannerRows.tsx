import type {ReactNode} from 'react';
import {Pressable, StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {List} from '@/components/List';
import {BannerDesign} from '@/constants/listing';
import {BG_DEFAULT_V2} from '@/constants/palette';
import type {BannerListItem} from '@/records/listingEntries';
import {BANNER_LIST, BannerButton} from '@/screens/homeSections/shared/BannerButton';
import {hp, wp} from '@/utils/sizing';

import {type BannerItemsProps, bannerKey} from './bannerItems';

type RowProps = {
  items: readonly BannerListItem[];
  itemWidth?: number;
  renderBanner: (banner: BannerListItem) => ReactNode;
};

function Row({items, itemWidth, renderBanner}: RowProps) {
  return (
    <List
      {...BANNER_LIST}
      horizontal
      data={items}
      keyExtractor={bannerKey}
      estimatedItemSize={itemWidth}
      gap={wp(8)}
      contentContainerStyle={styles.row}
      renderItem={({item}) => renderBanner(item)}
    />
  );
}

function Pill({banner, onPress}: {banner: BannerListItem; onPress: () => void}) {
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.pill}>
      <CustomText type="P2_MEDIUM" textAlign="center" line={1}>
        {banner.banner_name}
      </CustomText>
    </Pressable>
  );
}

/** A row of pictures. */
export function BannerItemOne({items, onItemClicked}: BannerItemsProps) {
  return (
    <Row
      items={items}
      itemWidth={wp(262)}
      renderBanner={banner => (
        <BannerButton
          banner={banner}
          onPress={() => onItemClicked(banner)}
          style={styles.picture}
        />
      )}
    />
  );
}

/** A row of words. */
export function BannerItemTwo({items, onItemClicked}: BannerItemsProps) {
  return (
    <Row
      items={items}
      renderBanner={banner => <Pill banner={banner} onPress={() => onItemClicked(banner)} />}
    />
  );
}

/** The row of a vendor's landing page, where each banner is a picture or a pill by its own design. */
export function LandingBannerRow({items, onItemClicked}: BannerItemsProps) {
  return (
    <Row
      items={items.filter(
        ({design_type}) => design_type === BannerDesign.ROW || design_type === BannerDesign.PILLS,
      )}
      renderBanner={banner =>
        banner.design_type === BannerDesign.PILLS ? (
          <Pill banner={banner} onPress={() => onItemClicked(banner)} />
        ) : (
          <BannerButton
            banner={banner}
            resizeMode="stretch"
            onPress={() => onItemClicked(banner)}
            style={styles.landingPicture}
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  row: {paddingHorizontal: wp(16)},
  picture: {width: wp(262), height: hp(136)},
  landingPicture: {width: wp(286), height: wp(148)},
  pill: {
    alignSelf: 'center',
    justifyContent: 'center',
    height: wp(40),
    paddingHorizontal: wp(16),
    borderRadius: wp(20),
    backgroundColor: BG_DEFAULT_V2,
  },
});
