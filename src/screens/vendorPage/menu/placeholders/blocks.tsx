import {type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {ChefListSkeleton} from '@/screens/vendorPage/shared/ChefList';
import {hp, wp} from '@/utils/sizing';

type BoxProps = {
  width?: DimensionValue;
  height?: number;
  aspectRatio?: number;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
};

export function SkeletonBox({borderRadius = 8, style, ...size}: BoxProps) {
  const {theme} = useVerticalTheme();
  return <View style={[size, {borderRadius, backgroundColor: theme.background}, style]} />;
}

const Line = ({width, height = 12}: {width: number; height?: number}) => (
  <SkeletonBox width={wp(width)} height={hp(height)} />
);

const Square = ({side, radius}: {side: number; radius: number}) => (
  <SkeletonBox width={wp(side)} height={wp(side)} borderRadius={wp(radius)} />
);

const useCard = () => ({backgroundColor: useVerticalTheme().theme.container});

export function Appbar() {
  const paddingTop = useSafeAreaInsets().top + hp(8);
  return (
    <View style={[styles.row, styles.appbar, useCard(), {paddingTop}]}>
      <Square side={40} radius={20} />
      <View style={[styles.lines, styles.centred]}>
        <Line width={140} height={16} />
        <Line width={80} />
      </View>
      <Square side={40} radius={20} />
    </View>
  );
}

export function CategoryCardSkeleton({hidePromoBanner}: {hidePromoBanner?: boolean}) {
  const {isPrime} = useVerticalTheme();
  return (
    <View style={[styles.card, useCard()]}>
      <View style={styles.row}>
        <Square side={40} radius={12} />
        <View style={styles.lines}>
          <Line width={144} />
          <View style={styles.facts}>
            <Line width={42} />
            <Line width={1} />
            <Line width={42} />
          </View>
        </View>
        <Square side={40} radius={20} />
      </View>
      {isPrime && <ChefListSkeleton />}
      {!hidePromoBanner && <SkeletonBox width="100%" height={hp(40)} borderRadius={hp(20)} />}
    </View>
  );
}

const SectionHeaderSkeleton = ({showButton = false}) => (
  <View style={[styles.row, styles.inset, styles.apart]}>
    <Line width={144} height={16} />
    {showButton && <SkeletonBox width={wp(46)} height={hp(24)} borderRadius={hp(12)} />}
  </View>
);

const TabsSkeleton = () => (
  <View>
    <View style={[styles.row, styles.inset]}>
      {[72, 72, 72, 72, 85].map((width, index) => (
        <Line key={index} width={width} />
      ))}
    </View>
    <SkeletonBox height={hp(2)} borderRadius={0} />
  </View>
);

export const ProductOne = () => (
  <View style={[styles.row, styles.inset]}>
    <View style={styles.lines}>
      {[101, 188, 188, 40].map((width, index) => (
        <Line key={index} width={width} />
      ))}
    </View>
    <Square side={96} radius={16} />
  </View>
);

export const ProductTwo = () => (
  <View style={styles.lines}>
    <SkeletonBox width="100%" aspectRatio={1} borderRadius={wp(24)} />
    <Line width={101} />
    <Line width={40} />
  </View>
);

export function ProductsListSection({cols = 1, hideTab}: {cols?: number; hideTab?: boolean}) {
  const [side, gap] = cols === 2 ? [16, 12] : [12, 6];
  const line = {gap: wp(gap), paddingHorizontal: wp(side), paddingVertical: hp(8)};
  return (
    <View style={[styles.section, useCard(), !hideTab && styles.rounded]}>
      {!hideTab && <TabsSkeleton />}
      {!hideTab && <SectionHeaderSkeleton />}
      {Array.from({length: 5}, (_, row) =>
        cols > 1 ? (
          <View key={row} style={[styles.row, line]}>
            {Array.from({length: cols}, (__, column) => (
              <ProductTwo key={column} />
            ))}
          </View>
        ) : (
          <ProductOne key={row} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  apart: {justifyContent: 'space-between'},
  inset: {paddingHorizontal: wp(16), paddingVertical: hp(16)},
  lines: {flex: 1, gap: hp(10)},
  centred: {alignItems: 'center'},
  facts: {flexDirection: 'row', gap: wp(6)},
  appbar: {padding: wp(16), borderBottomStartRadius: wp(24), borderBottomEndRadius: wp(24)},
  card: {gap: hp(16), padding: wp(16), borderRadius: wp(24)},
  section: {overflow: 'hidden'},
  rounded: {borderRadius: wp(24)},
});
