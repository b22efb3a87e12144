import type {ViewStyle} from 'react-native';

import type {ColorTable} from '../../tokens/colors';
import {semanticCornerRadius} from '../../tokens/radius';
import {shadowM, shadowS} from '../../tokens/shadow';
import {semanticStroke} from '../../tokens/stroke';
import {OverlayBlurFill, overlayConstant} from '../base/OverlayBlurFill';

export type SecondaryType = 'default' | 'outline' | 'elevated' | 'overlay';
export type SecondarySize = 'lg' | 'md' | 'sm';

/** The step of the size scales that a button size stands for. */
export function sizeStep(size: SecondarySize): 'l' | 'm' | 's' {
  return size === 'lg' ? 'l' : size === 'md' ? 'm' : 's';
}

/** Fill, border and shadow of the quiet buttons. */
export function secondaryStyle(
  type: SecondaryType,
  isPressed: boolean,
  colors: ColorTable,
): ViewStyle {
  switch (type) {
    case 'outline':
      return {
        overflow: 'hidden',
        borderWidth: semanticStroke.m,
        borderColor: colors[isPressed ? 'border/strong' : 'border/subtle'],
      };
    case 'elevated':
      return {backgroundColor: colors['surface/elevated-m'], ...(isPressed ? shadowS : shadowM)};
    case 'overlay':
      return {};
    case 'default':
    default:
      return {
        overflow: 'hidden',
        backgroundColor: colors[isPressed ? 'surface/tertiary' : 'surface/secondary'],
      };
  }
}

/** The ground of a button that sits on a photograph. */
export function OverlayGround({isPressed}: {isPressed: boolean}) {
  return (
    <OverlayBlurFill
      radius={semanticCornerRadius.full}
      tint={
        overlayConstant[isPressed ? 'overlay/l-inverse-constant' : 'overlay/m-inverse-constant']
      }
    />
  );
}
