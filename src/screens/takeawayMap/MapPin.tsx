import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {PaintedPicture} from '@/components/PaintedPicture';
import {shadows} from '@/components/theme/shadows';
import {PRIMARY, WHITE} from '@/constants/palette';
import {MapMarker} from '@/device/map';
import type {Vendor} from '@/records/vendor';
import {wp} from '@/utils/sizing';

import {pointOf} from './area';

const DRAWN_AFTER_MS = 1000;
const LOGO = wp(34);

type Props = {vendor: Vendor; isSelected: boolean; onPress: () => void};

/** A vendor's logo on the map. Its marker is redrawn only until the logo is there. */
export function MapPin({vendor, isSelected, onPress}: Props) {
  const [logo, setLogo] = useState<'loading' | 'loaded' | 'drawn'>('drawn');
  useEffect(() => {
    const timer =
      logo === 'loaded' ? setTimeout(() => setLogo('drawn'), DRAWN_AFTER_MS) : undefined;
    return () => clearTimeout(timer);
  }, [logo]);

  // The branches of a brand differ only by their place.
  const label = [vendor.name_english ?? vendor.name, vendor.location_name]
    .filter(Boolean)
    .join(', ');
  const point = pointOf(vendor);
  return point ? (
    <MapMarker
      point={point}
      label={label}
      zIndex={isSelected ? 1 : 0}
      isChanging={logo !== 'drawn'}
      onPress={onPress}>
      {/* A phone's map cuts off what lies outside the view, such as a shadow. */}
      <View style={styles.room}>
        <View style={[styles.pin, isSelected && styles.selected]}>
          <PaintedPicture
            source={vendor.vendor_logo}
            onLoadStart={() => setLogo('loading')}
            onLoadEnd={() => setLogo('loaded')}
            style={styles.logo}
          />
        </View>
      </View>
    </MapMarker>
  ) : null;
}

const styles = StyleSheet.create({
  room: {padding: wp(5)},
  pin: {
    padding: 1,
    borderWidth: wp(2),
    borderColor: WHITE,
    borderRadius: LOGO,
    backgroundColor: WHITE,
    ...shadows.floating,
  },
  selected: {borderColor: PRIMARY, transform: [{scale: 1.15}]},
  logo: {width: LOGO, height: LOGO, borderRadius: LOGO / 2},
});
