import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Star} from '../../icons/Star';
import {Thumbsup} from '../../icons/Thumbsup';
import {useColors} from '../../theme/useColors';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FixedText} from '../base/FixedText';
import {alignTo, startSide} from '../base/sides';

type Props = {
  value?: string;
  /** Number of reviews; not drawn when absent, empty or the number 0. */
  count?: string | number;
  /** "stars" shows a star, anything else a thumb. */
  type?: string;
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function Rating({value, count, type = 'stars', arabic = false, style}: Props) {
  const colors = useColors();
  const locale = arabic ? 'ar' : 'en';
  return (
    <View style={[styles.row, {alignSelf: alignTo(startSide(arabic))}, style]}>
      {type === 'stars' ? (
        <Star size={semanticSize.icon.s} color={colors['icon/base']} />
      ) : (
        <Thumbsup size={semanticSize.icon.s} color={colors['surface/selected']} />
      )}
      <FixedText
        numberOfLines={1}
        style={[typography.caption.bold[locale], {color: colors['text/base']}]}>
        {value}
      </FixedText>
      {Boolean(count) && (
        <FixedText
          numberOfLines={1}
          style={[typography.caption.regular[locale], {color: colors['text/secondary']}]}>
          {`(${count})`}
        </FixedText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: semanticSpacing.component['3xs']},
});
