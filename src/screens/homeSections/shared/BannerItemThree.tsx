import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {PlatformType} from '@/constants/enumerations';
import {useExperiment} from '@/hooks/useExperiment';
import {wp} from '@/utils/sizing';

import type {PicturedBanner} from './BannerButton';
import {ParallaxBanners} from './ParallaxBanners';

type CarouselBanner = PicturedBanner & {platform_id?: number; hSize?: number; vSize?: number};

type Props<Banner> = {
  items: readonly Banner[];
  onItemClicked: (banner: Banner, placement?: string) => void;
  /** The banners are as large as the first one says. */
  isCarousel?: boolean;
  /** Of every picture. */
  style?: StyleProp<ViewStyle>;
  /** Where the carousel stands; it comes back with every tap. */
  placement?: string;
};

const WIDEST = wp(343);

/** The usual carousel of banners. */
export function BannerItemThree<Banner extends CarouselBanner>(props: Props<Banner>) {
  const {items, onItemClicked, isCarousel = false, style, placement} = props;
  const prime = useExperiment('prime');
  const width = (isCarousel && items[0]?.hSize) || WIDEST;
  // The operator's sizes are the same for every phone: on a narrow one the banner shrinks to fit.
  const fit = Math.min(1, WIDEST / width);
  const sizedHeight = items[0]?.vSize ? items[0].vSize * fit : wp(180);
  return (
    <ParallaxBanners
      items={items}
      isWithheld={banner => !prime.isOn && banner.platform_id === PlatformType.PRIME}
      width={width * fit}
      height={isCarousel ? sizedHeight : wp(114.33)}
      style={[isCarousel && styles.sized, style]}
      onPress={banner => onItemClicked(banner, placement)}
    />
  );
}

const styles = StyleSheet.create({sized: {borderRadius: wp(24)}});
