import {type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {BLACK, WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';

const GREY = '#475467';

type Props = {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** Of the answer, whose language may not be the app's. */
  layoutRtl?: boolean;
  variant?: 'pill' | 'circle';
};

/** Leads from the few results of an answer to all of them. */
export function SeeAllButton({onPress, style, layoutRtl = isRTL(), variant = 'pill'}: Props) {
  const text = useText();
  const arrow = layoutRtl ? 'arrow-left' : 'arrow-right';
  return variant === 'circle' ? (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.centred, style]}>
      <View style={[styles.centred, styles.disc]}>
        <Icon name={arrow} size={22} color={GREY} />
      </View>
      <CustomText type="P3_MEDIUM" color={GREY} style={styles.below}>
        {text('SEE_ALL', 'See All')}
      </CustomText>
    </TouchableOpacity>
  ) : (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.centred, styles.pill, layoutRtl !== isRTL() && styles.reversed, style]}>
      <CustomText type="P2_BOLD">{text('VIEW_ALL', 'View All')}</CustomText>
      <Icon name={`${arrow}-s`} size={18} color={BLACK} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  centred: {alignItems: 'center', justifyContent: 'center'},
  disc: {width: 48, height: 48, borderRadius: 24, backgroundColor: WHITE},
  below: {marginTop: 8},
  pill: {
    flexDirection: 'row',
    gap: 4,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: WHITE,
  },
  reversed: {flexDirection: 'row-reverse'},
});
