import {Spinner} from '@brevant/design-system';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

import {BannerSlider} from './BannerSlider';

/** Dreams of a holiday, until the first hotels are there. */
export function HotelSearchLoading() {
  const text = useText();
  const [index, setIndex] = useState(0);
  const images = useAppSelector(state => state.splash.splashData.hotel_landing_images) ?? [];
  return (
    <View accessible accessibilityLabel={text('loading', 'Loading')} style={styles.fill}>
      <BannerSlider images={images} setIndex={setIndex}>
        <Spinner size={32} color={colors.white} />
      </BannerSlider>
      <View style={styles.words}>
        <CustomText type="H3" textAlign="center" color={colors.TextSelected}>
          {text('matching_you', 'Matching You')}
        </CustomText>
        <CustomText type="P1" textAlign="center" color={colors.TextUnselected}>
          {text('with_dream_stays', 'With Dream Stays') + '.'.repeat(index + 1)}
        </CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  words: {gap: hp(4), paddingVertical: hp(32), paddingHorizontal: wp(16)},
});
