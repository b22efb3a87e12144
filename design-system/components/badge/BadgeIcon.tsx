import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useColors} from '../../theme/useColors';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FixedText} from '../base/FixedText';
import {alignTo, startSide} from '../base/sides';
import {ProBadgeArt} from './ProBadgeArt';

const REGULAR_ART = {width: 44, height: 20};
const SMALL_ART = {width: 35.2, height: 16};

export type BadgeIconProps = {
  type: 'pro' | 'proFreeDelivery' | 'freeDelivery';
  /** Smaller artwork, for "pro" alone. */
  dense?: boolean;
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The membership mark, free delivery, or both. */
export function BadgeIcon({type, dense = false, arabic = false, style}: BadgeIconProps) {
  const colors = useColors();
  const root = [styles.row, {alignSelf: alignTo(startSide(arabic))}, style];

  if (type === 'pro') {
    return (
      <View style={root}>
        <ProBadgeArt {...(dense ? SMALL_ART : REGULAR_ART)} />
      </View>
    );
  }
  return (
    <View style={root}>
      {type === 'proFreeDelivery' ? (
        <ProBadgeArt {...SMALL_ART} />
      ) : (
        <View style={[styles.dot, {backgroundColor: colors['surface/promo-free-delivery']}]} />
      )}
      <FixedText
        numberOfLines={1}
        style={[typography.caption.bold[arabic ? 'ar' : 'en'], {color: colors['text/base']}]}>
        {arabic ? 'توصيل مجاني' : 'Free Delivery'}
      </FixedText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: semanticSpacing.component['2xs'],
    pointerEvents: 'none',
  },
  dot: {
    width: semanticSize.component['3xs'],
    height: semanticSize.component['3xs'],
    borderRadius: semanticCornerRadius.full,
  },
});
