import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {semanticSpacing} from '../../tokens/spacing';
import {BarBack, type BarBackProps} from './BarBack';

type NavBarMinimalProps = BarBackProps & {trailing?: ReactNode; style?: StyleProp<ViewStyle>};

/** A back button, and any content at the other end. */
export function NavBarMinimal({trailing, style, ...back}: NavBarMinimalProps) {
  return (
    <View style={[styles.bar, style]}>
      <BarBack {...back} />
      <View style={styles.spacer} />
      {trailing ? <View style={styles.trailing}>{trailing}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', padding: semanticSpacing.layout.s},
  spacer: {flex: 1},
  trailing: {flexDirection: 'row', alignItems: 'center', gap: semanticSpacing.component.xs},
});
