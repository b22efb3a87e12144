import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import TreasureStamp from '@/components/icons/TreasureStamp';
import {Picture} from '@/components/Picture';
import {wp} from '@/utils/sizing';

type Props = {icon?: string; iconText?: string; readyToClaim?: boolean};

/** The badge at the start of a vendor's stamp label. */
export function StampPromoIcon({icon, iconText, readyToClaim = false}: Props) {
  const isEmphasised = readyToClaim || Boolean(iconText);
  const size = wp(isEmphasised ? 36 : 24);
  return (
    <View style={[styles.badge, {width: size, height: size}, isEmphasised && styles.tilted]}>
      <View style={StyleSheet.absoluteFill}>
        {icon ? (
          <Picture source={icon} resizeMode="contain" style={StyleSheet.absoluteFill} />
        ) : (
          <TreasureStamp size={size} />
        )}
      </View>
      {iconText ? (
        <CustomText type="P5" fontWeight="700" fontSize={size * 0.28} line={1} color="#1D59CB">
          {iconText}
        </CustomText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {alignItems: 'center', justifyContent: 'center'},
  tilted: {transform: [{rotate: '-11deg'}]},
});
