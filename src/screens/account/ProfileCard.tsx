import {Pressable, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {leftToRight} from '@/i18n/bidi';
import {useAppSelector} from '@/store/hooks';
import {hp, normalize, wp} from '@/utils/sizing';

import {shortName} from './shortName';

/** The customer's name and number; for a guest, the way to the sign-in. */
export function ProfileCard({onPress}: {onPress: () => void}) {
  const text = useText();
  const {isLogin, userData} = useAppSelector(state => state.auth);
  if (!isLogin) {
    return (
      <View style={[styles.card, styles.guest]}>
        <CustomText type="H3" color={colors.TextSelected} accessibilityRole="header">
          {text('account_guest_title', 'Welcome')}
        </CustomText>
        <CustomText color={colors.TextUnselected}>
          {text('account_guest_text', 'Sign in to order, collect rewards and find your addresses.')}
        </CustomText>
        <ButtonV2 size="medium" onPress={onPress} style={styles.signIn}>
          {text('LOGIN', 'Sign in')}
        </ButtonV2>
      </View>
    );
  }
  const {customer_name = '', country_mobile_code = '', mobile_number = ''} = userData;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${text('profile', 'Profile')}: ${customer_name}`}
      onPress={onPress}
      style={({pressed}) => [styles.card, styles.customer, pressed && styles.pressed]}>
      <View aria-hidden style={styles.avatar}>
        <CustomText type="H4" color={colors.white}>
          {shortName(customer_name).toUpperCase()}
        </CustomText>
      </View>
      <View style={styles.names}>
        <CustomText type="H4" line={1} color={colors.TextSelected}>
          {customer_name}
        </CustomText>
        <CustomText color={colors.TextUnselected}>
          {leftToRight(`${country_mobile_code} ${mobile_number}`)}
        </CustomText>
      </View>
      <Icon
        name={isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line'}
        size={wp(20)}
        color={colors.graphic}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {padding: wp(16), borderRadius: normalize(24), backgroundColor: colors.white},
  guest: {gap: hp(6)},
  signIn: {marginTop: hp(10)},
  customer: {flexDirection: 'row', alignItems: 'center', gap: wp(14)},
  pressed: {opacity: 0.8},
  avatar: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(56),
    height: wp(56),
    borderRadius: wp(28),
    backgroundColor: colors.primary,
  },
  names: {flex: 1, gap: hp(2)},
});
