import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {hp, normalize, wp} from '@/utils/sizing';

import {Settings} from './settingsIcons';

/** Opens the membership offer, or a member's subscription. */
export function ProCard({isMember, onPress}: {isMember: boolean; onPress: () => void}) {
  const text = useText();
  // The membership's colours come with the start-up data.
  const {main, dark} = colors.app.pro;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => pressed && styles.pressed}>
      <Gradient colors={[main, dark]} start={{x: 0, y: 0}} end={{x: 1, y: 1}} style={styles.card}>
        <Icon name={Settings.ProSvg} size={wp(32)} color={colors.white} />
        <View style={styles.texts}>
          <CustomText type="P1_BOLD" color={colors.white}>
            {isMember
              ? text('pro_member_title', 'You are a Pro member')
              : text('pro_banner_title', 'Get more with Pro')}
          </CustomText>
          <CustomText type="P3" color={colors.app.pro.light}>
            {isMember
              ? text('pro_member_text', 'See your plan and what you saved')
              : text('pro_banner_text', 'Free delivery and prices for members only')}
          </CustomText>
        </View>
        <Icon
          name={isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line'}
          size={wp(20)}
          color={colors.white}
        />
      </Gradient>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: {opacity: 0.85},
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(14),
    minHeight: hp(76),
    padding: wp(16),
    borderRadius: normalize(24),
  },
  texts: {flex: 1, gap: hp(2)},
});
