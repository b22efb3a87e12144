import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {ServerPicture} from '@/screens/flights/pieces/ServerPicture';
import {isSvg} from '@/screens/flights/pieces/svgMarkup';
import {wp} from '@/utils/sizing';

type Props = {
  logoUrl?: string;
  /** Stands in for a logo that has not come. */
  code?: string;
  /** Of the circle round it; without one the logo stands alone. */
  size?: number;
  /** Of a logo that stands alone. */
  side?: number;
};

/** The sign of an airline. */
export function AirlineLogo({logoUrl, code, size, side = 20}: Props) {
  const logo = (
    <ServerPicture
      address={logoUrl}
      // A photo fills the circle within its border; a drawing keeps off it.
      size={wp(size ? size - (isSvg(logoUrl ?? '') ? 8 : 4) : side)}
      placeholder={
        <CustomText type="P4" line={1} color={colors.TextUnselected}>
          {code || '??'}
        </CustomText>
      }
    />
  );
  return (
    <View
      style={
        size
          ? [styles.circle, {width: wp(size), height: wp(size), borderRadius: wp(size) / 2}]
          : [styles.alone, {minWidth: wp(side), height: wp(side)}]
      }>
      {logo}
    </View>
  );
}

const styles = StyleSheet.create({
  alone: {alignItems: 'center', justifyContent: 'center'},
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.background,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
});
