import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

import {onTimeImages} from './onTimeImages';

type Props = {
  title: string;
  description: string;
  btnText: string;
  onPress: () => void;
  /** The order was late, and there are vouchers for it. */
  claim?: boolean;
};

/** The promise of an order on time, as one row of the tracking screen. */
export function OnTimeAssurance({title, description, btnText, onPress, claim = false}: Props) {
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.card}>
      <Picture source={claim ? onTimeImages.voucher : onTimeImages.shield} style={styles.picture} />
      <View style={styles.texts}>
        <CustomText type="P2_BOLD" color={colors.TextSelected}>
          {title}
        </CustomText>
        <CustomText type="P3" color={colors.TextUnselected}>
          {description}
        </CustomText>
      </View>
      {btnText ? (
        <View style={styles.pill}>
          <CustomText type="P3_BOLD" color={colors.TextSelected}>
            {btnText}
          </CustomText>
        </View>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    padding: wp(12),
    borderRadius: wp(20),
    backgroundColor: colors.background,
  },
  picture: {width: wp(36), height: wp(36)},
  texts: {flex: 1, gap: 2},
  pill: {
    paddingVertical: wp(8),
    paddingHorizontal: wp(12),
    borderRadius: wp(20),
    backgroundColor: colors.white,
  },
});
