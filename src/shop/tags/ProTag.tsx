import {useNavigation} from '@react-navigation/native';
import {type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import ProSvg from '@/components/icons/ProSvg';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {VendorPro} from '@/records/vendor';
import AnalyticService from '@/services/analytics/AnalyticService';
import {selectUserData} from '@/store/auth/authSlice';
import {useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

type Props = {
  pro_data?: VendorPro;
  /** Whose cashback it explains. */
  vendor_id?: number;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  /** In place of opening the membership's or the cashback's page. */
  onPress?: () => void;
};

/** What membership gives at a vendor or on a booking, in one line. */
export function ProTag({pro_data = {}, vendor_id, style, disabled = false, onPress}: Props) {
  const text = useText();
  const go = useGo();
  const navigation = useNavigation();
  const proType = useAppSelector(state => selectUserData(state).pro_data?.pro_type);
  const {action, btn_text, bg_color, text_color} = pro_data;
  const {main, light} = colors.app.pro;
  const color = text_color || main;
  const isCashback = action === 'cashback';

  function openOffer() {
    haptic('impactLight');
    AnalyticService.recordEvent('pro_tag_click', null, {
      'Screen Name': 'vendor product list',
      is_pro_user: Boolean(proType),
      pro_type: proType,
    });
    if (isCashback) {
      navigation.navigate('CashbackModal', {vendor_id});
    } else {
      go('MOVARO_PRO', proType ? 'PRO_SUBSCRIPTION_DETAILS' : 'MOVARO_PRO');
    }
  }

  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      disabled={disabled || !action}
      onPress={onPress ?? openOffer}
      style={[
        styles.bar,
        {backgroundColor: bg_color || light, paddingVertical: isCashback ? hp(8) : wp(4)},
        style,
      ]}>
      {isCashback ? (
        <Icon name="cash" size={wp(20)} color={color} />
      ) : (
        <ProSvg background={main} color={colors.white} />
      )}
      <CustomText type="P3_BOLD" line={1} color={color} style={styles.text}>
        {pro_data.text || text('pro_tag_free_delivery', 'Get free delivery with Pro')}
      </CustomText>
      {isCashback && (
        <Icon name={isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line'} size={25} color={color} />
      )}
      {btn_text ? (
        <View style={[styles.button, {backgroundColor: main}]}>
          <CustomText type="P3_BOLD" color={colors.white}>
            {btn_text}
          </CustomText>
        </View>
      ) : null}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    height: wp(32),
    marginHorizontal: wp(17),
    marginBottom: wp(10),
    paddingStart: wp(10),
    paddingEnd: wp(4),
    borderRadius: 32,
  },
  text: {flex: 1},
  button: {height: wp(24), justifyContent: 'center', paddingHorizontal: wp(12), borderRadius: 16},
});
