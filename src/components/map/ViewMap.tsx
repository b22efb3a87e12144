import {lazy, Suspense} from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {shadows} from '@/components/theme/shadows';
import {BG_DEFAULT, WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {normalize, wp} from '@/utils/sizing';

import {MapPicture} from './MapPicture';
import type {VendorMapProps} from './VendorMap';

type Props = VendorMapProps & {
  /** Stands in the button, beside a clock. */
  vendorAvailability?: string;
  onPress?: (event: GestureResponderEvent) => void;
  /** Of the button, and of the "Open map" pill in it. */
  style?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  /** The look of a listing: a picture in place of the live map. */
  fromHome?: boolean;
  fromPlaceOrder?: boolean;
  compact?: boolean;
};

// Listings show only the picture, and need not load a map for it.
const VendorMap = lazy(() => import('./VendorMap'));

const LINE_HEIGHT = normalize(isRTL() ? 18 : 16);

/** A small map, with a button that opens the large one. */
export function ViewMap({
  vendorAvailability,
  onPress,
  style,
  btnStyle,
  fromHome = false,
  fromPlaceOrder = false,
  compact = false,
  ...vendor
}: Props) {
  const text = useText();
  const isHuawei = useAppSelector(state => state.app.isHuawei);
  const hasButton = compact || fromHome || Boolean(vendorAvailability);
  return (
    <View style={!vendor.restLogo && (compact ? styles.narrowMargin : styles.margin)}>
      <View style={[styles.map, compact && styles.compactMap]}>
        {fromHome || isHuawei ? (
          <MapPicture />
        ) : (
          <>
            <View style={styles.untilLoaded}>
              <MapPicture hasPins={false} />
            </View>
            <Suspense>
              <VendorMap {...vendor} />
            </Suspense>
          </>
        )}
      </View>
      {hasButton && (
        <Pressable
          accessibilityRole="button"
          onPress={event => {
            haptic('impactLight');
            onPress?.(event);
          }}
          style={[
            styles.button,
            compact && styles.compactButton,
            Boolean(vendorAvailability) && styles.wide,
            style,
          ]}>
          {!compact && (
            <View style={styles.time}>
              <Icon name={fromPlaceOrder ? 'timeline' : 'ri-time-line'} size={wp(22)} />
              <CustomText type="P2_BOLD" line={2} style={styles.words}>
                {vendorAvailability}
              </CustomText>
            </View>
          )}
          <View style={[styles.pill, compact && styles.compactPill, btnStyle]}>
            <CustomText type="P2_BOLD" style={styles.words}>
              {text('open_map', 'Open map')}
            </CustomText>
          </View>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  margin: {marginHorizontal: 16},
  narrowMargin: {marginHorizontal: 8},
  map: {height: 140, borderRadius: 20, backgroundColor: BG_DEFAULT, overflow: 'hidden'},
  untilLoaded: {...StyleSheet.absoluteFill, opacity: 0.6},
  compactMap: {height: 56, borderRadius: 16},
  button: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 4,
    borderRadius: wp(24),
    backgroundColor: WHITE,
    ...shadows.floating,
  },
  compactButton: {bottom: 8, padding: 2},
  wide: {width: '90%'},
  time: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6, paddingStart: 6},
  words: {flexShrink: 1, lineHeight: LINE_HEIGHT},
  pill: {paddingHorizontal: 12, paddingVertical: 8, borderRadius: 100, backgroundColor: BG_DEFAULT},
  compactPill: {paddingHorizontal: 16, paddingVertical: 10},
});
