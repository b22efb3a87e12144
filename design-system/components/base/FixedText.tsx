import {PixelRatio, StyleSheet, Text, type TextProps} from 'react-native';

// How far the longest Arabic letters reach below the line heights of the type scale. Android draws
// them only in a room of whole pixels, and may count 15 of them as 14 without the hair more.
const ROOM = PixelRatio.roundToNearestPixel(6) + 0.00001;

/** Keeps what clips at the height of a text from cutting its letters; the layout stays the same. */
export const letterRoom = {paddingBottom: ROOM, marginBottom: -ROOM};

/** A text that keeps the size of the type scale, whatever text size the system asks for. */
export function FixedText({style, ...props}: TextProps) {
  return <Text allowFontScaling={false} {...props} style={[style, styles.text]} />;
}

const styles = StyleSheet.create({text: letterRoom});
