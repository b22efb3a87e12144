import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {ButtonIconSecondary} from '../button/ButtonIconSecondary';
import {BarBack, type BarBackProps} from './BarBack';

export type SlottedBarProps = BarBackProps & {
  trailIcon?: ReactNode;
  onTrailPress?: () => void;
  trailAccessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

/** A bar with one button at each end. Both keep their place when absent, so the middle stays central. */
export function SlottedBar({
  trailIcon,
  onTrailPress,
  trailAccessibilityLabel,
  style,
  children,
  ...back
}: SlottedBarProps & {children: ReactNode}) {
  return (
    <View style={[styles.bar, style]}>
      <View style={styles.slot}>
        <BarBack {...back} />
      </View>
      {children}
      <View style={styles.slot}>
        {trailIcon ? (
          <ButtonIconSecondary
            icon={trailIcon}
            accessibilityLabel={trailAccessibilityLabel ?? (back.arabic ? 'إجراء' : 'Action')}
            size="md"
            onPress={onTrailPress}
          />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: semanticSpacing.component.m,
    padding: semanticSpacing.layout.s,
  },
  slot: {width: semanticSize.component.m, alignItems: 'center'},
});
