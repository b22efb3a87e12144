import {StyleSheet, View} from 'react-native';

import {useColors} from '../../theme/useColors';
import {semanticSize} from '../../tokens/size';

/** A band between two sections or rows. */
export function Divider() {
  const colors = useColors();
  return <View aria-hidden style={[styles.band, {backgroundColor: colors['surface/sunken']}]} />;
}

const styles = StyleSheet.create({
  band: {alignSelf: 'stretch', height: semanticSize.component['4xs']},
});
