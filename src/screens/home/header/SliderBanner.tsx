import {useEffect, useEffectEvent} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

import {Gradient} from '@/components/Gradient';
import {Picture} from '@/components/Picture';
import {WHITE} from '@/constants/palette';
import {onAppEvent} from '@/device/appEvents';
import {deviceInfo} from '@/device/deviceInfo';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import type {HeroBanner} from '@/records/home';
import useMovaroServices from '@/shop/useMovaroServices';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {hp, useScreenSize, wp} from '@/utils/sizing';

import {useAnimationContext, useConstants} from './AnimationProvider';
import {getVisibleBannerIndex, recordHeroClick, useHeroBanners} from './heroBanners';
import {Pagination} from './Pagination';
import {useHeroPager, wrap} from './useHeroPager';
import {useHeroAnimation} from './useHomeAnimation';

const SHADE = ['rgba(0, 0, 0, 0.20)', 'rgba(0, 0, 0, 0)'] as const;
const SHADE_UPWARDS = [SHADE[1], SHADE[0]] as const;
const TOWARDS_END = isRTL() ? -1 : 1;
const MOST_LONG_DOTS = 6;
/** Of a banner that a low screen cuts off: the bar above and the list below leave this part free. */
const FREE_PART = {top: '70%'} as const;

type SlideProps = {banners: HeroBanner[]; page: number; position: SharedValue<number>};

function Slide({banners, page, position}: SlideProps) {
  const index = wrap(page, banners.length);
  const {width} = useScreenSize();
  const placed = useAnimatedStyle(() => ({
    transform: [{translateX: TOWARDS_END * (page - position.get()) * width}],
  }));
  return (
    <Animated.View testID={`hero_banner_${index}`} style={[StyleSheet.absoluteFill, placed]}>
      <Picture
        source={banners[index]?.image}
        priority="high"
        contentPosition={FREE_PART}
        style={styles.fill}
      />
    </Animated.View>
  );
}

function PullIndicator() {
  const spinner = useAppSelector(state => state.home.landingHeader?.spinner);
  return spinner ? (
    <Picture source={spinner} priority="high" resizeMode="contain" style={styles.spinner} />
  ) : (
    <ActivityIndicator size="large" />
  );
}

function Hero({banners}: {banners: HeroBanner[]}) {
  const dispatch = useAppDispatch();
  const {handleAllTypeNavigation} = useMovaroServices();
  const {progress} = useAnimationContext();
  const {BANNER_HEIGHT} = useConstants();
  const look = useHeroAnimation();
  const count = banners.length;
  const {page, position, interval} = useHeroPager(count);

  const openShown = useEffectEvent(() => {
    const banner = banners[getVisibleBannerIndex(progress.get(), count)];
    if (banner) {
      haptic('impactLight');
      dispatch(recordHeroClick(banner));
      handleAllTypeNavigation(banner);
    }
  });
  useEffect(() => onAppEvent('OnHeroBannerClicked', () => openShown()), []);

  return (
    <Animated.View aria-hidden testID="home_hero" style={[styles.hero, look.animatedSlider]}>
      <Animated.View style={[styles.frame, {height: BANNER_HEIGHT}, look.animatedSlide]}>
        <Animated.View style={[styles.fill, look.animatedBanner]}>
          {(count > 1 ? [page - 1, page, page + 1] : [page]).map(one => (
            <Slide key={one} banners={banners} page={one} position={position} />
          ))}
          <Gradient colors={SHADE} style={[styles.shade, styles.top]} />
          <Gradient colors={SHADE_UPWARDS} style={[styles.shade, styles.bottom]} />
          {count > 1 && (
            <View style={styles.dots}>
              {banners.map((_, index) => (
                <Pagination
                  key={index}
                  index={index}
                  count={count}
                  interval={interval}
                  width={count > MOST_LONG_DOTS ? 10 : 20}
                />
              ))}
            </View>
          )}
        </Animated.View>
      </Animated.View>
      <View style={styles.band} />
      {deviceInfo.systemName === 'ios' && (
        <Animated.View style={[styles.pull, {top: BANNER_HEIGHT}, look.animatedSpinner]}>
          <PullIndicator />
        </Animated.View>
      )}
    </Animated.View>
  );
}

/** The banners behind the app bar. `HeaderHomeTapArea` hands them the customer's swipes and taps. */
export function SliderBanner() {
  const banners = useHeroBanners();
  // Other banners start again at the first.
  const identity = banners.map(({image}) => image).join();
  return banners.length > 0 && <Hero key={identity} banners={banners} />;
}

const styles = StyleSheet.create({
  hero: {position: 'absolute', top: 0, start: 0, end: 0, pointerEvents: 'none'},
  frame: {overflow: 'hidden'},
  fill: {flex: 1},
  shade: {position: 'absolute', start: 0, end: 0, height: hp(77)},
  top: {top: 0},
  bottom: {bottom: 0},
  dots: {
    position: 'absolute',
    // Above the band, whose height follows the width.
    bottom: wp(34) + hp(6),
    alignSelf: 'center',
    flexDirection: 'row',
    gap: wp(2),
  },
  band: {
    // One point more than it covers, or rounding leaves a line of the picture below it.
    height: wp(34) + 1,
    marginTop: -wp(34),
    borderTopStartRadius: wp(34),
    borderTopEndRadius: wp(34),
    backgroundColor: WHITE,
  },
  pull: {position: 'absolute', alignSelf: 'center'},
  spinner: {width: wp(45), height: wp(45)},
});
