import {StyleSheet, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {PaintedPicture} from '@/components/PaintedPicture';
import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

type MarkProps = {image?: string; icon: string; width: number; height?: number};

/** The operator's picture; without one, an icon on a disc. */
function Mark({image, icon, width, height = width}: MarkProps) {
  return image ? (
    <PaintedPicture source={image} resizeMode="contain" style={{width, height}} />
  ) : (
    <View style={styles.disc}>
      <Icon name={icon} size={20} color={colors.white} />
    </View>
  );
}

export const Customer = ({image}: {image?: string}) => (
  <Mark image={image} icon="home" width={40} />
);

export const Driver = ({image}: {image?: string}) => (
  <Mark image={image} icon="e-bike" width={50} />
);

export const Restaurant = ({image, logo}: {image?: string; logo?: string}) => (
  <View style={styles.vendor}>
    <Mark image={image} icon="store" width={wp(54)} height={wp(42)} />
    {image && logo ? <PaintedPicture source={logo} style={styles.logo} /> : null}
  </View>
);

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderWidth: 2,
    borderRadius: 18,
    borderColor: colors.white,
    backgroundColor: colors.primary,
  },
  vendor: {alignItems: 'center'},
  logo: {position: 'absolute', top: wp(4), width: wp(27), height: wp(27), borderRadius: wp(14)},
});
