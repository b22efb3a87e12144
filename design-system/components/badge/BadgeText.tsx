import type {StyleProp, TextStyle} from 'react-native';

import {useColors} from '../../theme/useColors';
import type {ColorKey} from '../../tokens/colors';
import {typography} from '../../tokens/typography';
import {FixedText} from '../base/FixedText';
import {alignTo, startSide, textStyle} from '../base/sides';

type Look = {color: ColorKey; en: string; ar: string};

const LOOKS = {
  bestseller: {color: 'text/tag-bestseller', en: 'Bestseller', ar: 'الأكثر مبيعاً'},
  exclusive: {color: 'text/tag-exclusive', en: 'Exclusive', ar: 'حصري'},
  new: {color: 'text/tag-new', en: 'New', ar: 'جديد'},
  left: {color: 'text/tag-low-stock', en: '1 left', ar: 'بقي 1'},
  buy1Get1: {color: 'text/tag-buy1get1', en: 'Buy 1 get 2', ar: 'اشتر 1 واحصل على 2'},
  bought: {color: 'text/secondary', en: '12 Bought', ar: '12 عملية شراء'},
} satisfies Record<string, Look>;

export type BadgeTextType = keyof typeof LOOKS;

type BadgeTextProps = {
  type: BadgeTextType;
  /** Replaces the sample text of the type. */
  label?: string | null;
  arabic?: boolean;
  style?: StyleProp<TextStyle>;
};

/** A coloured caption that says what is special about a product. */
export function BadgeText({type, label, arabic = false, style}: BadgeTextProps) {
  const colors = useColors();
  const look = LOOKS[type];
  const locale = arabic ? 'ar' : 'en';
  const weight = type === 'bought' ? 'regular' : 'bold';
  return (
    <FixedText
      numberOfLines={1}
      style={[
        typography.caption[weight][locale],
        textStyle(arabic),
        {color: colors[look.color], alignSelf: alignTo(startSide(arabic))},
        style,
      ]}>
      {label ?? look[locale]}
    </FixedText>
  );
}
