import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useColors} from '../../theme/useColors';
import {semanticStroke} from '../../tokens/stroke';

type SeparatorProps = {
  focus?: boolean;
  error?: boolean;
  success?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The underline of a field. */
export function Separator({focus, error, success, style}: SeparatorProps) {
  const colors = useColors();
  const color =
    (focus && 'border/focus') || (error && 'border/error') || (success && 'border/success');
  return (
    <View
      aria-hidden
      style={[
        styles.line,
        {
          borderBottomColor: colors[color || 'border/subtle'],
          borderBottomWidth: color ? semanticStroke.l : semanticStroke.m,
        },
        style,
      ]}
    />
  );
}

/** A separator along the bottom edge of the field that holds it. */
export function Underline(props: Omit<SeparatorProps, 'style'>) {
  return <Separator {...props} style={styles.underline} />;
}

const styles = StyleSheet.create({
  line: {alignSelf: 'stretch'},
  underline: {position: 'absolute', start: 0, end: 0, bottom: 0},
});
