import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

type Props = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  borderRadius?: number;
  /** Drawn above the tint. */
  TagsAndCounter?: ReactNode;
};

/** Sets a white-edged picture off from a white card by a tint that nobody notices. */
export function RadialOverlay({children, style, borderRadius = 0, TagsAndCounter}: Props) {
  return (
    <View style={[styles.frame, {borderRadius}, style]}>
      {children}
      <View pointerEvents="none" style={styles.tint} />
      {TagsAndCounter}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {flex: 1, overflow: 'hidden'},
  tint: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.03)'},
});
