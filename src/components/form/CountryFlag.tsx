import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {flagPicture, type PhoneCountry} from '@/store/app/phoneCountries';
import {wp} from '@/utils/sizing';

/** A round flag. Until its picture is there, and without one, the country's letters stand in. */
export function CountryFlag({country, size = 20}: {country: PhoneCountry; size?: number}) {
  const side = wp(size);
  return (
    <View aria-hidden style={[styles.disc, {width: side, height: side, borderRadius: side / 2}]}>
      <CustomText fontSize={side * 0.42} lineHeight={side} color={colors.TextUnselected}>
        {country.iso2}
      </CustomText>
      <Picture source={flagPicture(country)} resizeMode="cover" style={StyleSheet.absoluteFill} />
      {/* White parts of a flag would melt into the page. */}
      <View style={[StyleSheet.absoluteFill, styles.edge, {borderRadius: side / 2}]} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.border,
  },
  edge: {borderWidth: 1, borderColor: 'rgba(0, 0, 0, 0.1)'},
});
