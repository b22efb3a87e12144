import {StyleSheet, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';

/** A square photo, or a figure while there is none. */
export const DriverPhoto = ({source, size}: {source?: string; size: number}) => (
  <View style={[styles.frame, {width: size, height: size}]}>
    {source ? (
      <Picture source={source} style={StyleSheet.absoluteFill} />
    ) : (
      <Icon name="ri-user-line" size={size / 2} color={colors.TextUnselected} />
    )}
  </View>
);

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.background,
    overflow: 'hidden',
  },
});
