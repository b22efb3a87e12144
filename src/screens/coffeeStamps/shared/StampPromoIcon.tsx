import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import TreasureStampBadge from '@/components/icons/TreasureStampBadge';
import {Picture} from '@/components/Picture';
import {wp} from '@/utils/sizing';

import {CompletedStamp, STAMP_INK} from './CompletedStamp';

type Props = {icon?: string; iconText?: string; readyToClaim?: boolean};

/** The badge at the start of a vendor's stamp label. */
export function StampPromoIcon({icon, iconText, readyToClaim = false}: Props) {
  const isEmphasised = readyToClaim || Boolean(iconText);
  const size = wp(isEmphasised ? 36 : 24);
  const drawing = isEmphasised ? (
    <CompletedStamp size={size} isBlank={Boolean(iconText)} />
  ) : (
    <TreasureStampBadge size={size} />
  );
  return (
    <View style={[styles.badge, {width: size, height: size}, isEmphasised && styles.tilted]}>
      <View style={StyleSheet.absoluteFill}>
        {icon ? (
          <Picture source={icon} resizeMode="contain" style={StyleSheet.absoluteFill} />
        ) : (
          drawing
        )}
      </View>
      {iconText ? (
        <CustomText type="P5" fontWeight="700" fontSize={size * 0.28} line={1} color={STAMP_INK}>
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
