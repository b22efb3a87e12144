import {useEffect, useState} from 'react';
import {Animated, StyleSheet} from 'react-native';

import {useColors} from '../../theme/useColors';
import {semanticSize} from '../../tokens/size';
import {typography} from '../../tokens/typography';
import {letterRoom} from '../base/FixedText';
import {textStyle} from '../base/sides';

const HEIGHT = semanticSize.component.l;
const {en: valueType} = typography.bodyM.medium;
const {en: captionType} = typography.caption.regular;

// The raised label and the value form one block of two lines in the middle of the field.
const FLOATING_TOP = (HEIGHT - captionType.lineHeight - valueType.lineHeight) / 2;
/** Arabic letters reach below the line, and would touch the value. */
const ARABIC_LIFT = 3;
const RESTING_TOP = (HEIGHT - valueType.lineHeight) / 2;
/** Where the value begins below the raised label. */
export const VALUE_TOP = FLOATING_TOP + captionType.lineHeight;

type FloatingLabelProps = {text?: string; arabic: boolean; floating: boolean};

/** Rests in the place of the value, and rises above it to make room. */
export function FloatingLabel({text, arabic, floating}: FloatingLabelProps) {
  const colors = useColors();
  const target = floating ? 1 : 0;
  const [position] = useState(() => new Animated.Value(target));

  useEffect(() => {
    const spring = Animated.spring(position, {
      toValue: target,
      speed: 18,
      bounciness: 0,
      useNativeDriver: false,
    });
    spring.start();
    return () => spring.stop();
  }, [position, target]);

  const between = (resting: number, raised: number) =>
    position.interpolate({inputRange: [0, 1], outputRange: [resting, raised]});

  return (
    <Animated.Text
      aria-hidden
      numberOfLines={1}
      allowFontScaling={false}
      style={[
        typography.bodyM.medium[arabic ? 'ar' : 'en'],
        styles.label,
        textStyle(arabic),
        {
          color: colors['text/secondary'],
          top: between(RESTING_TOP, FLOATING_TOP - (arabic ? ARABIC_LIFT : 0)),
          fontSize: between(valueType.fontSize, captionType.fontSize),
        },
      ]}>
      {text}
    </Animated.Text>
  );
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    start: 0,
    end: 0,
    lineHeight: undefined,
    ...letterRoom,
    pointerEvents: 'none',
  },
});
