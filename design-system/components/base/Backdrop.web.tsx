import {View, type ViewStyle} from 'react-native';

import {blurRadius} from '../../tokens/blur';
import type {BackdropProps} from './backdropProps';

const filter = `blur(${blurRadius.default}px) saturate(160%)`;
// A style that only browsers know.
const blurred = {backdropFilter: filter, WebkitBackdropFilter: filter} as ViewStyle;

const {matches: isReduced} = window.matchMedia('(prefers-reduced-transparency: reduce)');

/** Blurs what lies behind it. */
export function Backdrop({plainColor, style}: BackdropProps) {
  return <View style={[style, isReduced ? {backgroundColor: plainColor} : blurred]} />;
}
