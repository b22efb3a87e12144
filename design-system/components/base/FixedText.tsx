import {StyleSheet, Text, type TextProps} from 'react-native';

// How far the longest Arabic letters reach below the line heights of the type scale.
const ROOM = 5;

/** Keeps what clips at the height of a text from cutting its letters; the layout stays the same. */
export const letterRoom = {paddingBottom: ROOM, marginBottom: -ROOM};

/** A text that keeps the size of the type scale, whatever text size the system asks for. */
export function FixedText({style, ...props}: TextProps) {
  return <Text allowFontScaling={false} {...props} style={[style, styles.text]} />;
}

const styles = StyleSheet.create({text: letterRoom});
