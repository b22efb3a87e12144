import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {FadeIn, useSharedValue} from 'react-native-reanimated';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {SafeAreaLayout} from '@/components/SafeAreaLayout';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import {AdvertPage} from './AdvertPage';
import {AdvertProgress} from './AdvertProgress';
import {useAdverts} from './useAdverts';

const SWIPE = 50;

export default function InitialAds() {
  const text = useText();
  const {adverts, index, openItem, turn, skip} = useAdverts();
  const advert = adverts[index];

  const startX = useSharedValue(0);
  const swipe = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-SWIPE, SWIPE])
    .onBegin(({absoluteX}) => startX.set(absoluteX))
    // `translationX` leaves out the way until the swipe was recognised, which may be all of it.
    .onEnd(({absoluteX}) => turn(absoluteX > startX.get() === isRTL() ? 1 : -1));

  return (
    <SafeAreaLayout containerSyles={styles.screen}>
      <View style={styles.bar}>
        <AdvertProgress count={adverts.length} index={index} />
        <ButtonV2 variant="secondary" size="xs" onPress={skip}>
          {text('skip', 'Skip')}
        </ButtonV2>
      </View>
      <GestureDetector gesture={swipe}>
        <Animated.View key={index} entering={FadeIn.duration(250)} style={styles.page}>
          {advert && <AdvertPage advert={advert} onOpen={() => openItem(index)} />}
        </Animated.View>
      </GestureDetector>
    </SafeAreaLayout>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.white},
  bar: {flexDirection: 'row', alignItems: 'center', gap: wp(16), padding: wp(16), paddingBottom: 0},
  page: {flex: 1, paddingHorizontal: wp(16)},
});
