import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';

import {formatTimeToAMPM} from './chatRows';

export const GREY = '#888';

type Props = {time: number; color: string; subtext?: string};

/** A row's time, followed by its subtext or else by a double tick. */
export function Stamp({time, color, subtext}: Props) {
  const shown = formatTimeToAMPM(time);
  return (
    <View style={styles.stamp}>
      <CustomText fontSize={11} lineHeight={16} color={color}>
        {subtext ? `${shown} . ${subtext}` : shown}
      </CustomText>
      {!subtext && <Icon name="check-double" size={14} color={color} />}
    </View>
  );
}

const styles = StyleSheet.create({
  stamp: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 4},
});
