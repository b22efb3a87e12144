import {type StyleProp, StyleSheet, Text, type TextStyle, View} from 'react-native';

type Props = {
  text: string;
  /** A type style with its line height, which tells the number of lines. */
  style: StyleProp<TextStyle>;
  /** Wraps the text at the parent's width; else it stays on one line, however long. */
  wraps?: boolean;
  onMeasure: (size: {width: number; lines: number}) => void;
};

/** An invisible copy of a text that tells how much room the whole of it needs. */
export function TextMeasure({text, style, wraps = false, onMeasure}: Props) {
  return (
    <View aria-hidden style={[styles.hidden, wraps ? styles.parentWidth : styles.noWidth]}>
      <View style={[styles.room, wraps ? styles.parentWidth : styles.unlimited]}>
        <Text
          allowFontScaling={false}
          style={[style, styles.text]}
          onLayout={({nativeEvent: {layout}}) => {
            const {lineHeight} = StyleSheet.flatten([style]);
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
    height: 0,
    overflow: 'hidden',
    opacity: 0,
    pointerEvents: 'none',
  },
  // Absolute, or the phone's layout would cap the text at the height of the hidden parent.
  room: {position: 'absolute', top: 0},
  parentWidth: {start: 0, end: 0},
  noWidth: {start: 0, width: 0},
  // Wider than any text on one line: a parent's width would cap the measured one.
  unlimited: {start: 0, width: 10_000},
  text: {alignSelf: 'flex-start'},
});
