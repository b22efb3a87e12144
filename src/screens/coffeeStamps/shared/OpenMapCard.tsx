import {ButtonSecondary} from '@brevant/design-system';
import {lazy, Suspense} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {MapPicture} from '@/components/map/MapPicture';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {haptic} from '@/device/haptics';
import {useAfterScrolling} from '@/hooks/useAfterScrolling';
import {useText} from '@/hooks/useText';
import {useOpenCoffeeMap} from '@/screens/coffeeStamps/discovery/useOpenCoffeeMap';
import {wp} from '@/utils/sizing';

// Most listings have no such card, and need not load a map.
const MapPreview = lazy(() => import('@/screens/coffeeStamps/discovery/MapPreview'));

/** A small map that opens the one of the coffee stations. */
export function OpenMapCard() {
  const text = useText();
  const openMap = useOpenCoffeeMap();
  const {colors, isArabic} = useDesignSystem();
  const hasRested = useAfterScrolling();
  const open = () => {
    haptic('impactLight');
    openMap();
  };
  return (
    <View style={[styles.card, {backgroundColor: colors['surface/secondary']}]}>
      <View aria-hidden style={styles.map}>
        <View style={StyleSheet.absoluteFill}>
          <MapPicture hasPins={false} />
        </View>
        <Suspense>{hasRested && <MapPreview />}</Suspense>
      </View>
      <Pressable aria-hidden tabIndex={-1} onPress={open} style={styles.shade} />
      <View>
        <ButtonSecondary
          type="elevated"
          size="sm"
          arabic={isArabic}
          label={text('open_map', 'Open Map')}
          onPress={open}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    height: wp(112),
    marginHorizontal: wp(16),
    marginVertical: wp(8),
    borderRadius: wp(20),
    overflow: 'hidden',
  },
  map: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  shade: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.06)'},
});
