import {StyleSheet, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {WHITE} from '@/constants/palette';

export const VEIL = 'rgba(0, 0, 0, 0.5)';

/** Lies over the middle of its parent. */
export const PlayMark = () => (
  <View style={[StyleSheet.absoluteFill, styles.middle]}>
    <View style={[styles.middle, styles.disc]}>
      <Icon name="play-fill" size={28} color={WHITE} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  middle: {alignItems: 'center', justifyContent: 'center'},
  disc: {width: 50, height: 50, borderRadius: 25, backgroundColor: VEIL},
});
