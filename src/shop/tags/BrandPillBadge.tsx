import {memo} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import type {Badge} from '@/records/common';
import {wp} from '@/utils/sizing';

export const BADGE_GREEN = '#00A955';

type Props = Partial<Badge> & {style?: StyleProp<ViewStyle>};

/** The label on a brand's tile. Its border cuts it out of the picture. */
export const BrandPillBadge = memo(function BrandPillBadge({
  label,
  bgColor = BADGE_GREEN,
  textColor = '#000000',
  borderColor,
  style,
}: Props) {
  if (!label) {
    return null;
  }
  const colours = {backgroundColor: bgColor, borderColor: borderColor || '#FFFFFF'};
  return (
    <View style={[styles.pill, colours, style]}>
      <CustomText type="P2_BOLD" line={1} textAlign="center" color={textColor} fontSize={wp(14)}>
        {label}
      </CustomText>
    </View>
  );
});

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minHeight: wp(22),
    paddingHorizontal: wp(4),
    paddingVertical: wp(2),
    borderWidth: wp(4),
    borderRadius: wp(20),
  },
});
