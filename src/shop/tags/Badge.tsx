import {memo, type ReactNode, useState} from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Fonts} from '@/components/theme/fonts';
import {isRTL} from '@/device/direction';
import {wp} from '@/utils/sizing';

type BadgeProps = {
  label?: string;
  bgColor?: string;
  textColor?: string;
  prefixComponent?: ReactNode;
  postfixComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** At this width a label of two words breaks into two slanted lines. */
  maxWidth?: number;
};

const BREAK_MARGIN = 8;

/** A label on a leaf. */
export const Badge = memo(function Badge({
  label = '',
  bgColor: backgroundColor = 'rgba(0,0,0,0.3)',
  textColor = 'white',
  prefixComponent,
  postfixComponent,
  style,
  maxWidth = 0,
}: BadgeProps) {
  // The label itself and no flag, because a list hands a used badge the next entry's label.
  const [brokenLabel, setBrokenLabel] = useState<string>();
  const words = label.trim().split(/\s+/);
  const mayBreak = words.length === 2 && maxWidth > 0;

  const measure = ({nativeEvent}: LayoutChangeEvent) => {
    if (nativeEvent.layout.width + BREAK_MARGIN >= maxWidth) {
      setBrokenLabel(label);
    }
  };
  const write = (line: string) => (
    <CustomText
      line={1}
      color={textColor}
      style={[styles.text, backgroundColor === 'transparent' && styles.onPicture]}>
      {`\u00A0${line}\u00A0`}
    </CustomText>
  );

  return (
    <View style={[styles.badge, style]}>
      {prefixComponent}
      {mayBreak && brokenLabel === label ? (
        <View style={styles.lines}>
          {words.map((word, index) => (
            <View key={index} style={[styles.line, index > 0 && styles.indented]}>
              <View
                style={[styles.slant, index > 0 ? styles.lower : styles.upper, {backgroundColor}]}
              />
              {write(word)}
            </View>
          ))}
        </View>
      ) : (
        <View
          onLayout={mayBreak ? measure : undefined}
          style={[styles.leaf, {backgroundColor}, maxWidth > 0 && {maxWidth}]}>
          {write(words.join(' '))}
        </View>
      )}
      {postfixComponent}
    </View>
  );
});

const styles = StyleSheet.create({
  badge: {flexDirection: 'row', alignItems: 'center', gap: 5},
  leaf: {
    flexShrink: 1,
    paddingVertical: 2,
    paddingHorizontal: 4,
    borderTopStartRadius: wp(12),
    borderBottomEndRadius: wp(12),
  },
  lines: {alignItems: 'flex-start'},
  line: {paddingHorizontal: 4, paddingVertical: 1},
  indented: {marginStart: 4},
  slant: {...StyleSheet.absoluteFill, transform: [{skewX: '-14deg'}]},
  upper: {borderTopStartRadius: 4},
  lower: {borderBottomEndRadius: 4},
  onPicture: {textShadowColor: 'rgba(0, 0, 0, 0.9)', textShadowRadius: 3},
  text: {
    fontFamily: Fonts.BOLD,
    fontSize: wp(11),
    // Arabic letters would lose their dots on a line as high as the type.
    lineHeight: wp(isRTL() ? 16 : 11),
    textTransform: 'uppercase',
  },
});
