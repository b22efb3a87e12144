import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

import {Carousel} from '@/components/Carousel';
import {PageDots, pagesAway} from '@/components/PageDots';
import {useIsHomeCellVisible} from '@/screens/reels/shared/homeCellVisibility';
import {useAppSelector} from '@/store/hooks';
import {SCREEN_WIDTH} from '@/utils/sizing';

import {BANNER_LIST, BannerButton, type PicturedBanner} from './BannerButton';

/** Several banners are drawn at this scale, so that the neighbours show. These are scaled twice. */
const SCALE = 0.94;
const USUAL_SECONDS = 3;

type PageProps = {index: number; count: number; progress: SharedValue<number>; children: ReactNode};

function Page({index, count, progress, children}: PageProps) {
  const shrunk = useAnimatedStyle(() => ({
    transform: [{scale: 1 - (1 - SCALE) * Math.min(1, pagesAway(index, progress.get(), count))}],
  }));
  return <Animated.View style={shrunk}>{children}</Animated.View>;
}

type Props<Banner> = {
  items: readonly Banner[];
  onPress: (banner: Banner) => void;
  /** Such a banner keeps its page, which stays empty. */
  isWithheld?: (banner: Banner) => boolean;
  /** Of a banner that stands alone. */
  width: number;
  height: number;
  /** Of every picture. */
  style?: StyleProp<ViewStyle>;
};

/** Banners that turn by themselves, in a loop, at the operator's interval. */
export function ParallaxBanners<Banner extends PicturedBanner>(props: Props<Banner>) {
  const {items, onPress, isWithheld, style} = props;
  const seconds = useAppSelector(state => state.splash.splashData.bannerBetweenTime);
  const isCellVisible = useIsHomeCellVisible();
  const progress = useSharedValue(0);
  const count = items.length;
  const scale = count > 1 ? SCALE : 1;
  const width = props.width * scale;
  const height = props.height * scale;
  return (
    <View>
      <Carousel
        {...BANNER_LIST}
        data={items}
        loop
        autoAdvanceMs={isCellVisible ? (seconds || USUAL_SECONDS) * 1000 : undefined}
        itemSize={width}
        inset={(SCREEN_WIDTH - width) / 2}
        progress={progress}
        renderItem={({item, index}) => (
          <Page index={index} count={count} progress={progress}>
            {isWithheld?.(item) ? (
              <View style={{height}} />
            ) : (
              <BannerButton banner={item} onPress={() => onPress(item)} style={[{height}, style]} />
            )}
          </Page>
        )}
      />
      <PageDots count={count} progress={progress} size={7} color="#F2F4F7" activeColor="#475467" />
    </View>
  );
}
