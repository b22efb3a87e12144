import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {semanticSpacing} from '../../tokens/spacing';
import {NavBarBackButton} from './NavBarBackButton';

export type NavBarMinimalProps = {
  onBack?: () => void;
  backAccessibilityLabel?: string;
  trailing?: ReactNode;
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A back button, and any content at the other end. */
export function NavBarMinimal({
  onBack,
  backAccessibilityLabel,
  trailing,
  arabic = false,
  style,
}: NavBarMinimalProps) {
  return (
    <View style={[styles.bar, style]}>
      {onBack && (
        <NavBarBackButton
          onBack={onBack}
          accessibilityLabel={backAccessibilityLabel}
          arabic={arabic}
        />
      )}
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
