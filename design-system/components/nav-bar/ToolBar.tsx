import type {ReactElement} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useColors} from '../../theme/useColors';
import {semanticCornerRadius} from '../../tokens/radius';
import {shadowM} from '../../tokens/shadow';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {OverlayBlurFill, overlayConstant} from '../base/OverlayBlurFill';
import {slotIcon} from '../base/slotIcon';

const MAX_ACTIONS = 3;

export type ToolBarAction = {icon: ReactElement; accessibilityLabel: string; onPress: () => void};

type ToolBarProps = {
  /** The first three are drawn. */
  actions: readonly ToolBarAction[];
  /** "overlay" is for photographs. */
  type?: 'default' | 'elevated' | 'overlay';
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A pill of icon buttons. */
export function ToolBar({actions, type = 'default', style}: ToolBarProps) {
  const colors = useColors();
  const isOverlay = type === 'overlay';
  const glyph = {
    size: semanticSize.icon.m,
    color: isOverlay ? overlayConstant['icon/base-inverse-constant'] : colors['icon/base'],
  };
  const look = {
    default: [styles.clipped, {backgroundColor: colors['surface/secondary']}],
    elevated: [shadowM, {backgroundColor: colors['surface/elevated-m']}],
    overlay: undefined,
  }[type];

  return (
    <View style={[styles.pill, look, style]}>
      {isOverlay && <OverlayBlurFill radius={semanticCornerRadius.full} />}
      {actions.slice(0, MAX_ACTIONS).map(({icon, accessibilityLabel, onPress}) => (
        <Pressable
          key={accessibilityLabel}
          accessibilityRole="button"
          accessibilityLabel={accessibilityLabel}
          onPress={onPress}
          style={({pressed}) => [styles.action, pressed && styles.pressed]}>
          {slotIcon(icon, glyph)}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: semanticSize.component.m,
    paddingHorizontal: semanticSpacing.component.xs,
    borderRadius: semanticCornerRadius.full,
  },
  clipped: {overflow: 'hidden'},
  action: {
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: semanticSpacing.component.s,
  },
  pressed: {opacity: 0.6},
});
