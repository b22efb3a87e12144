import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

/** One thing that a hotel or a room has. */
export const AmanityItem = ({text, iconName}: {text: string; iconName?: string}) => (
  <View style={styles.row}>
    {iconName ? <Icon name={iconName} size={wp(16)} color={colors.TextUnselected} /> : null}
    <CustomText type="P2_MEDIUM" color={colors.TextSelected} style={styles.text}>
      {text}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(6), maxWidth: '100%'},
  text: {flexShrink: 1},
});
