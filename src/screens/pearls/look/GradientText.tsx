import {useEffect} from 'react';
import {processColor} from 'react-native';
import {Easing, useSharedValue, withTiming} from 'react-native-reanimated';

import {ShadedText} from '@/components/ShadedText';
import {useAppSelector} from '@/store/hooks';
import {selectInViewTierDetails} from '@/store/pearls/pearlsSelectors';
import {normalize, wp} from '@/utils/sizing';

import {pearlsTheme} from './pearlsTheme';
import {usePearlFallback} from './tierColors';

const SWEEP = {duration: 5000, easing: Easing.linear};

/** The colour at this opacity, whatever opacity it had. */
function atOpacity(color: string, opacity: number) {
  const argb = Number(processColor(color) ?? 0);
  return `rgba(${(argb >> 16) & 255}, ${(argb >> 8) & 255}, ${argb & 255}, ${opacity})`;
}

/** A title in the colours of the tier in view. A band of light crosses it once for each tier. */
export function GradientText({text}: {text: string}) {
  const tier = useAppSelector(selectInViewTierDetails);
  const {getPearlTextFallback} = usePearlFallback();
  const level = tier?.level;
  const shine = useSharedValue(0);
  useEffect(() => {
    shine.set(0);
    shine.set(withTiming(1, SWEEP));
  }, [level, shine]);

  const stop = (index: number, opacity: number) =>
    atOpacity(
      tier?.ui_config?.greeting_text_colors?.[index] ||
        getPearlTextFallback(level, index) ||
        pearlsTheme.text,
      opacity,
    );
  return (
    <ShadedText
      type="AEONIK_BLACK"
      textAlign="center"
      fontSize={normalize(28)}
      lineHeight={normalize(32)}
      letterSpacing={-wp(0.4)}
      colors={[stop(0, 0.2), stop(1, 1), stop(1, 1), stop(2, 0.2)]}
      locations={[0, 0.35, 0.512, 1]}
      shine={shine}>
      {text}
    </ShadedText>
  );
}
