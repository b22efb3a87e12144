import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';

import {semanticSpacing} from '../../tokens/spacing';
import {EdgeFade} from './EdgeFade';
import {FixedText, letterRoom} from './FixedText';
import {alignTo, endSide, startSide} from './sides';
import {TextMeasure} from './TextMeasure';
import {useOverflow} from './useOverflow';

type Props = {
  text: string;
  textStyle?: StyleProp<TextStyle>;
  arabic?: boolean;
  /** The colour of the background behind the text. */
  fadeColor: string;
  style?: StyleProp<ViewStyle>;
};

/** One line of text that fades out at its end instead of ending in an ellipsis. */
export function FadingText({text, textStyle, arabic = false, fadeColor, style}: Props) {
  const {isCut, overflow, textWidth, onAreaLayout, onTextMeasure} = useOverflow();
  // At its full width the text overflows at its end, whatever its own alignment is.
  const pinned = overflow > 0 && {
    width: Math.ceil(textWidth) + 1,
    maxWidth: Math.ceil(textWidth) + 1,
    alignSelf: alignTo(startSide(arabic)),
  };

  return (
    <View style={[styles.box, style]} onLayout={onAreaLayout}>
      <TextMeasure text={text} style={textStyle} onMeasure={onTextMeasure} />
      <FixedText numberOfLines={1} ellipsizeMode="clip" style={[textStyle, pinned]}>
        {text}
      </FixedText>
      {isCut && (
        <EdgeFade
          id="rowFade"
          color={fadeColor}
          side={endSide(arabic)}
          width={semanticSpacing.component.xl}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({box: {overflow: 'hidden', ...letterRoom}});
