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

/** The usual carousel of banners. */
export function BannerItemThree<Banner extends CarouselBanner>(props: Props<Banner>) {
  const {items, onItemClicked, isCarousel = false, style, placement} = props;
  const prime = useExperiment('prime');
  return (
    <ParallaxBanners
      items={items}
      isWithheld={banner => !prime.isOn && banner.platform_id === PlatformType.PRIME}
      width={(isCarousel && items[0]?.hSize) || wp(343)}
      height={isCarousel ? items[0]?.vSize || wp(180) : wp(114.33)}
      style={[isCarousel && styles.sized, style]}
      onPress={banner => onItemClicked(banner, placement)}
    />
  );
}

const styles = StyleSheet.create({sized: {borderRadius: wp(24)}});
