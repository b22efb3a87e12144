import {StyleSheet, View} from 'react-native';

import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import {CircleButtonV2} from './buttons/CircleButtonV2';
import {CustomText} from './CustomText';
import {Icon} from './Icon';

type Props = {
  /** Of the person beside the words: a child is smaller. */
  height: number;
  title: string;
  description: string;
  count: number;
  /** Without it there can be no fewer, or no more. */
  onLess?: () => void;
  onMore?: () => void;
};

/** How many people of one kind travel. */
export function CounterRow({height, title, description, count, onLess, onMore}: Props) {
  const text = useText();
  const button = (iconName: string, label: string, onPress?: () => void) => (
    <CircleButtonV2
      iconName={iconName}
      accessibilityLabel={`${label}: ${title}`}
      disabled={!onPress}
      onPress={onPress ?? (() => {})}
    />
  );
  return (
    <View style={styles.row}>
      <View aria-hidden style={styles.picture}>
        <Icon name="user-line" size={height} color={colors.primary} />
      </View>
      <View style={styles.fill}>
        <CustomText type="P1_SB" color={colors.TextSelected}>
          {title}
        </CustomText>
        <CustomText type="P3_MEDIUM" color={colors.secondary.light}>
          {description}
        </CustomText>
      </View>
      {button('subtract-line', text('one_less', 'One less'), onLess)}
      <CustomText type="P1_SB" textAlign="center" style={styles.count}>
        {count}
      </CustomText>
      {button('add-line', text('one_more', 'One more'), onMore)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  fill: {flex: 1},
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(40),
    height: wp(40),
    borderRadius: wp(20),
    backgroundColor: colors.background,
  },
  count: {minWidth: wp(20)},
});
