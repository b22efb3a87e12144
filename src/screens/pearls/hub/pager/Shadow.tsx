import {useId} from 'react';
import {StyleSheet} from 'react-native';
import Svg, {FeGaussianBlur, Filter, Path, RadialGradient, Stop} from 'react-native-svg';

import {Reveal} from '@/components/Reveal';
import {usePearlFallback} from '@/screens/pearls/look/tierColors';
import {useAppSelector} from '@/store/hooks';
import {selectInViewTierDetails} from '@/store/pearls/pearlsSelectors';
import {hp, wp} from '@/utils/sizing';

const EGG = 'M10.3 17.8a90 7.5 0 0 1 180 0a90 10.5 0 0 1-180 0Z';

/** What the pearl in view casts on the ground. */
export function Shadow() {
  const id = useId();
  const tier = useAppSelector(selectInViewTierDetails);
  const {getPearlShadowFallback} = usePearlFallback();
  const [inner, outer] = [0, 1].map(
    index => tier?.ui_config?.shadow_colors?.[index] || getPearlShadowFallback(index, tier?.level),
  );
  return (
    <Reveal style={styles.ground}>
      <Svg width={wp(200)} height={hp(39)} viewBox="0 0 201 39">
        {/* A circle pressed flat: a browser knows no gradient with two radii. */}
        <RadialGradient
          id={`shade${id}`}
          gradientUnits="userSpaceOnUse"
          gradientTransform="matrix(1 0 0 0.35 100 5)"
          cx={0}
          cy={0}
          r={100}
          fx={0}
          fy={5 / 0.35}>
          <Stop offset={0.3} stopColor={inner} stopOpacity={0.5} />
          <Stop offset={0.8} stopColor={outer} stopOpacity={0.08} />
        </RadialGradient>
        <Filter
          id={`blur${id}`}
          filterUnits="userSpaceOnUse"
          x={-30}
          y={-15}
          width={261}
          height={69}>
          <FeGaussianBlur stdDeviation="10 6" />
        </Filter>
        <Path d={EGG} fill={`url(#shade${id})`} filter={`url(#blur${id})`} />
      </Svg>
    </Reveal>
  );
}

const styles = StyleSheet.create({
  ground: {position: 'absolute', bottom: -hp(22), alignSelf: 'center', pointerEvents: 'none'},
});
