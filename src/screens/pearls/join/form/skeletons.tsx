import type {ReactNode} from 'react';
import {type DimensionValue, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Bone} from '@/components/Bone';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {StepFrame} from './StepFrame';

type Props = {step: 1 | 2; heading: DimensionValue[]; children: ReactNode};

function StepSkeleton({step, heading, children}: Props) {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  return (
    <StepFrame step={step}>
      <View aria-busy aria-label={text('loading', 'Loading')} style={styles.body}>
        <View style={styles.lines}>
          {heading.map((width, index) => (
            <Bone key={index} width={width} height={hp(index < 2 ? 28 : 16)} radius={8} />
          ))}
        </View>
        {children}
      </View>
      <View style={[styles.footer, {paddingBottom: Math.max(bottom, hp(16))}]}>
        <Bone width="100%" height={hp(52)} />
      </View>
    </StepFrame>
  );
}

const Field = ({hasHint = false}) => (
  <View style={styles.lines}>
    <Bone width="42%" height={hp(20)} />
    <Bone width="100%" height={hp(1)} />
    {hasHint && <Bone width="68%" height={hp(12)} />}
  </View>
);

export const AboutYouSkeleton = () => (
  <StepSkeleton step={1} heading={['78%', '52%', '92%', '70%']}>
    <View style={styles.pills}>
      <Bone width="48%" height={hp(48)} />
      <Bone width="48%" height={hp(48)} />
    </View>
    <Field hasHint />
    <Field />
  </StepSkeleton>
);

const TILES = [1, 2, 3, 4].map(tile => (
  <View key={tile} style={{alignItems: 'center', gap: hp(8)}}>
    <Bone width={wp(80)} height={wp(80)} />
    <Bone width="70%" height={hp(12)} />
  </View>
));
const chips = (...widths: number[]) =>
  widths.map((width, index) => <Bone key={index} width={wp(width)} height={hp(36)} />);

const Block = ({upper, lower}: {upper: ReactNode; lower: ReactNode}) => (
  <View style={styles.lines}>
    <Bone width={wp(140)} height={hp(22)} />
    <View style={styles.row}>{upper}</View>
    <View style={styles.row}>{lower}</View>
  </View>
);

export const InterestsSkeleton = () => (
  <StepSkeleton step={2} heading={['72%', '48%', '90%', '64%']}>
    <Block upper={TILES} lower={TILES} />
    <Block upper={chips(120, 72, 96, 72)} lower={chips(72, 96, 120, 72)} />
    <Block upper={chips(120, 72, 96, 72)} lower={chips(72, 96, 120, 72)} />
  </StepSkeleton>
);

const styles = StyleSheet.create({
  body: {flex: 1, gap: hp(24), overflow: 'hidden', paddingTop: hp(16), paddingHorizontal: wp(16)},
  footer: {paddingTop: hp(12), paddingHorizontal: wp(16)},
  lines: {gap: hp(8)},
  pills: {flexDirection: 'row', justifyContent: 'space-between'},
  row: {flexDirection: 'row', gap: wp(8)},
});
