import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {Search} from '../../icons/Search';
import {useColors} from '../../theme/useColors';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FixedText} from '../base/FixedText';
import {AnimatedPressable, usePressScale} from '../base/press';
import {textStyle} from '../base/sides';

type SearchEntryProps = {
  onPress?: () => void;
  placeholder?: string;
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Looks like a resting search field, and opens the search. */
export function SearchEntry({
  onPress,
  arabic = false,
  placeholder = arabic ? 'بحث' : 'Search',
  style,
}: SearchEntryProps) {
  const colors = useColors();
  const {scale, onPressIn, onPressOut} = usePressScale('surface');
  return (
    <AnimatedPressable
      accessibilityRole="button"
      aria-label={placeholder}
      onPress={onPress}
      onPressIn={onPressIn}
      onPressOut={onPressOut}
      style={[
        styles.container,
        {backgroundColor: colors['surface/elevated-m'], transform: [{scale}]},
        style,
      ]}>
      <Search size={semanticSize.icon.l} color={colors['icon/tertiary']} />
      <FixedText
        numberOfLines={1}
        style={[
          typography.bodyM.medium[arabic ? 'ar' : 'en'],
          styles.label,
          textStyle(arabic),
          {color: colors['text/secondary']},
        ]}>
        {placeholder}
      </FixedText>
    </AnimatedPressable>
  );
}

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    height: semanticSize.component.l,
    paddingHorizontal: semanticSpacing.component.m,
    borderRadius: semanticCornerRadius.full,
    gap: semanticSpacing.component.xs,
  },
  label: {flex: 1},
});
