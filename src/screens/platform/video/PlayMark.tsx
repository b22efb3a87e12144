import {StyleSheet, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {WHITE} from '@/constants/palette';

export const PlayMark = () => (
  <View style={styles.mark}>
    <Icon name="play-fill" size={26} color={WHITE} />
  </View>
);

const styles = StyleSheet.create({
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
