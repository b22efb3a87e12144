import {StyleSheet, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

const HEAD = 14;

/** A piece of the line between a flight's ends. The last one points at the arrival: Arabic texts begin there. */
export const FlightLine = ({isLast}: {isLast?: true}) => (
  <View style={styles.line}>
    {isLast && (
      <View style={styles.head}>
        <Icon name="arrow-right-s-line" size={HEAD} color={colors.TextUnselected} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  line: {
    flex: 1,
    alignItems: 'flex-end',
    justifyContent: 'center',
    minWidth: wp(8),
    height: 1,
    backgroundColor: colors.border,
  },
  /** The tip ends the line. */
  head: {marginEnd: -HEAD / 3},
});
