import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useColors} from '../../theme/useColors';
import type {ColorKey} from '../../tokens/colors';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FixedText} from '../base/FixedText';
import {alignTo, startSide} from '../base/sides';

type Look = {fill: ColorKey; color: ColorKey; en: string; ar: string};

const LOOKS = {
  qarDiscount: {fill: 'surface/promo-discount', color: 'text/base', en: '–QAR 5', ar: '–QAR 5'},
  percentageDiscount: {fill: 'surface/promo-discount', color: 'text/base', en: '-25%', ar: '-25%'},
  freeDelivery: {
    fill: 'surface/promo-free-delivery',
    color: 'text/base',
    en: 'Free delivery',
    ar: 'توصيل مجاني',
  },
  new: {fill: 'surface/promo-new', color: 'text/base', en: 'New', ar: 'جديد'},
  '24/7': {fill: 'surface/promo-24-7', color: 'text/base', en: '24/7', ar: '24/7'},
  ad: {fill: 'surface/secondary', color: 'text/secondary', en: 'Ad', ar: 'إعلان'},
} satisfies Record<string, Look>;

export type BadgePillType = keyof typeof LOOKS;

type BadgePillProps = {
  type: BadgePillType;
  /** Replaces the sample text of the type. */
  label?: string | null;
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A short promotion on a coloured ground. */
export function BadgePill({type, label, arabic = false, style}: BadgePillProps) {
  const colors = useColors();
  const look = LOOKS[type];
  const locale = arabic ? 'ar' : 'en';
  return (
    <View
      style={[
        styles.pill,
        {backgroundColor: colors[look.fill], alignSelf: alignTo(startSide(arabic))},
        style,
      ]}>
      <FixedText
        numberOfLines={1}
        style={[typography.caption.bold[locale], {color: colors[look.color]}]}>
        {label ?? look[locale]}
      </FixedText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: semanticSpacing.component['3xs'],
    paddingHorizontal: semanticSpacing.component['2,5xs'],
    borderRadius: semanticCornerRadius.component.l,
    pointerEvents: 'none',
  },
});
