import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {ButtonIconSecondary} from '../button/ButtonIconSecondary';
import {NavBarBackButton} from './NavBarBackButton';

export type SlottedBarProps = {
  onBack?: () => void;
  backAccessibilityLabel?: string;
  trailIcon?: ReactNode;
  onTrailPress?: () => void;
  trailAccessibilityLabel?: string;
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A bar with one button at each end. Both keep their place when absent, so the middle stays central. */
export function SlottedBar({
  onBack,
  backAccessibilityLabel,
  trailIcon,
  onTrailPress,
  arabic = false,
  trailAccessibilityLabel = arabic ? 'إجراء' : 'Action',
  style,
  children,
}: SlottedBarProps & {children: ReactNode}) {
  return (
    <View style={[styles.bar, style]}>
      <View style={styles.slot}>
        {onBack && (
          <NavBarBackButton
            onBack={onBack}
            accessibilityLabel={backAccessibilityLabel}
            arabic={arabic}
          />
        )}
      </View>
      {children}
      <View style={styles.slot}>
        {trailIcon ? (
          <ButtonIconSecondary
            icon={trailIcon}
            accessibilityLabel={trailAccessibilityLabel}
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
