import {useEffect} from 'react';
import {Easing, useSharedValue, withRepeat, withTiming} from 'react-native-reanimated';

import {ShadedText} from '@/components/ShadedText';
import type {TypeName} from '@/components/theme';

type Props = {
  label: string;
  color: string;
  type?: TypeName;
  /** How long the light takes from one end to the other. */
  sweepMs?: number;
};

/** A status line with a light that travels over its letters. */
export function VoiceChatCenterGlowLabel({
  label,
  color,
  type = 'P1_MEDIUM',
  sweepMs = 2100,
}: Props) {
  const shine = useSharedValue(0);
  useEffect(() => {
    shine.set(0);
    const sweep = withTiming(1, {duration: sweepMs, easing: Easing.inOut(Easing.quad)});
    shine.set(withRepeat(sweep, -1, true));
  }, [shine, label, sweepMs]);
  return (
    <ShadedText
      type={type}
      textAlign="center"
      colors={[color, color]}
      locations={[0, 1]}
      shine={shine}>
      {label}
    </ShadedText>
  );
}
