import {type StyleProp, StyleSheet, Text, type TextStyle, View} from 'react-native';

// Wider than any text on one line: a parent's width would cap the measured one.
const UNLIMITED = 10_000;

type Props = {
  text: string;
  /** A type style with its line height, which tells the number of lines. */
  style: StyleProp<TextStyle>;
  /** Wraps the text at this width; without it the text stays on one line. */
  wrapAt?: number;
  onMeasure: (size: {width: number; lines: number}) => void;
};

/** An invisible copy of a text that tells how much room the whole of it needs. */
export function TextMeasure({text, style, wrapAt, onMeasure}: Props) {
  return (
    <View aria-hidden style={styles.hidden}>
      <View style={{width: wrapAt ?? UNLIMITED}}>
        <Text
          allowFontScaling={false}
          style={[style, styles.text]}
          onLayout={({nativeEvent: {layout}}) => {
            const {lineHeight} = StyleSheet.flatten(style);
            onMeasure({
              width: layout.width,
              lines: lineHeight ? Math.round(layout.height / lineHeight) : 1,
            });
          }}>
          {text}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: {
    position: 'absolute',
    top: 0,
    start: 0,
    width: 0,
    height: 0,
    overflow: 'hidden',
    opacity: 0,
    pointerEvents: 'none',
  },
  text: {alignSelf: 'flex-start'},
});
