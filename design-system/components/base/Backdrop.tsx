import {BlurView} from 'expo-blur';
import {useEffect, useState} from 'react';
import {AccessibilityInfo, View} from 'react-native';

import {blurRadius} from '../../tokens/blur';
import type {BackdropProps} from './backdropProps';

// A full-strength blur of the system is about 30 points wide.
const INTENSITY = (blurRadius.default / 30) * 100;

function useReducedTransparency(): boolean {
  const [isReduced, setIsReduced] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isReduceTransparencyEnabled().then(setIsReduced, () => {});
    const subscription = AccessibilityInfo.addEventListener(
      'reduceTransparencyChanged',
      setIsReduced,
    );
    return () => subscription.remove();
  }, []);
  return isReduced;
}

/** Blurs what lies behind it. */
export function Backdrop({type, plainColor, style}: BackdropProps) {
  return useReducedTransparency() ? (
    <View style={[style, {backgroundColor: plainColor}]} />
  ) : (
    <BlurView tint={type} intensity={INTENSITY} style={style} />
  );
}
