import {StyleSheet} from 'react-native';

import {Carousel} from '@/components/Carousel';
import {BANNER_LIST, BannerButton} from '@/screens/homeSections/shared/BannerButton';
import {ParallaxBanners} from '@/screens/homeSections/shared/ParallaxBanners';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

import type {BannerItemsProps} from './bannerItems';

const SQUARE = wp(343);

/** Large squares, turned by hand. */
export function BannerItemFour({items, onItemClicked}: BannerItemsProps) {
  return (
    <Carousel
      {...BANNER_LIST}
      data={items}
      itemSize={SQUARE}
      gap={wp(8)}
      inset={(SCREEN_WIDTH - SQUARE) / 2}
      renderItem={({item}) => (
        <BannerButton banner={item} onPress={() => onItemClicked(item)} style={styles.square} />
      )}
    />
  );
}

/** A low strip that turns by itself. */
export function BannerItemSeven({items, onItemClicked}: BannerItemsProps) {
  return (
    <ParallaxBanners
      items={items}
      width={wp(363)}
      height={wp(58)}
      onPress={onItemClicked}
      style={styles.strip}
    />
  );
}

const styles = StyleSheet.create({square: {height: SQUARE}, strip: {borderRadius: wp(16)}});
