import {Sideways} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {type DimensionValue, StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {colors, WHITE} from '@/constants/palette';
import {normalize, wp} from '@/utils/sizing';

import {ShimmerSweep} from './ShimmerSweep';

type Props = {
  /** Which cards are on their way. */
  type?: string;
  layout?: 'horizontal' | 'vertical';
  /** Of vendors side by side: 2, or 3. */
  rows?: number;
};

/** Stands where the result cards of an answer will come. */
export function ComponentSkeleton({type = 'products', layout = 'horizontal', rows}: Props) {
  if (type === 'vendors' || type === 'restaurants') {
    return layout === 'vertical' ? (
      <View style={styles.column}>
        {times(4, index => (
          <VendorBones key={index} isWide />
        ))}
      </View>
    ) : (
      <VendorRows rows={rows === 3 ? 3 : 2} />
    );
  }
  return SHAPES[type]?.() ?? <Bone width="100%" height={wp(160)} radius={RADIUS} />;
}

const times = (count: number, draw: (index: number) => ReactNode) =>
  Array.from({length: count}, (_, index) => draw(index));

/** A shape that stands still: the light sweeps over the whole card. */
const Shape = ({width, height, radius = height / 2}: ShapeProps) => (
  <View style={{width, height, borderRadius: radius, backgroundColor: colors.border}} />
);
type ShapeProps = {width: DimensionValue; height: number; radius?: number};

const ProductBones = () => (
  <View style={[styles.card, styles.product]}>
    <View>
      <Shape width="100%" height={wp(112)} radius={normalize(16)} />
      <View style={styles.logo} />
      <View style={styles.add} />
    </View>
    <Shape width="90%" height={wp(10)} />
    <Shape width="60%" height={wp(10)} />
    <View style={styles.line}>
      <Shape width="40%" height={wp(12)} />
      <Shape width="25%" height={wp(12)} />
    </View>
    <ShimmerSweep />
  </View>
);

const VendorBones = ({isWide = false}: {isWide?: boolean}) => (
  <View style={[styles.card, styles.vendor, !isWide && styles.beside]}>
    <View style={styles.cover}>
      <Shape width="100%" height={wp(88)} radius={normalize(14)} />
      <View style={styles.logo} />
    </View>
    <View style={styles.texts}>
      <Shape width="60%" height={wp(12)} />
      <View style={styles.line}>
        <Shape width="45%" height={wp(10)} />
      </View>
      <Shape width="35%" height={wp(10)} />
    </View>
    <ShimmerSweep />
  </View>
);

const VendorRows = ({rows}: {rows: number}) => (
  <Sideways>
    <View style={styles.column}>
      {times(rows, row => (
        <View key={row} style={styles.row}>
          {times(3, index => (
            <VendorBones key={index} />
          ))}
        </View>
      ))}
    </View>
  </Sideways>
);

const HotelBones = () => (
  <View style={[styles.card, styles.half]}>
    <Bone width="100%" height={wp(92)} radius={normalize(16)} />
    <Bone width="80%" height={wp(12)} />
    <Bone width="55%" height={wp(10)} />
    <View style={styles.stars}>
      {times(5, index => (
        <Bone key={index} width={wp(10)} height={wp(10)} />
      ))}
    </View>
    <Bone width="45%" height={wp(14)} />
    <Bone width="65%" height={wp(10)} />
  </View>
);

/** A time and a code, at one end of a flight. */
const EndBones = () => (
  <View style={styles.end}>
    <Bone width={wp(44)} height={wp(14)} />
    <Bone width={wp(30)} height={wp(10)} />
  </View>
);

const FlightBones = () => (
  <View style={styles.card}>
    <View style={styles.line}>
      <Bone width={wp(32)} height={wp(32)} />
      <Bone width="40%" height={wp(12)} />
    </View>
    <View style={styles.divider} />
    <View style={[styles.line, styles.spread]}>
      <EndBones />
      <View style={styles.end}>
        <Bone width={wp(40)} height={wp(8)} />
        <Bone width={wp(96)} height={2} />
        <Bone width={wp(40)} height={wp(8)} />
      </View>
      <EndBones />
    </View>
    <Bone width="30%" height={wp(16)} />
  </View>
);

const orderBones = () => (
  <View style={styles.card}>
    <View style={styles.line}>
      <Bone width={wp(48)} height={wp(48)} radius={normalize(14)} />
      <View style={styles.texts}>
        <Bone width="70%" height={wp(12)} />
        <Bone width="50%" height={wp(10)} />
      </View>
      <Bone width={wp(72)} height={wp(32)} />
    </View>
    <View style={styles.line}>
      {times(3, index => (
        <View key={index} style={styles.texts}>
          <Bone width="100%" height={4} />
        </View>
      ))}
    </View>
  </View>
);

const SHAPES: Partial<Record<string, () => ReactNode>> = {
  text: () => (
    <View style={styles.column}>
      <Bone width="85%" height={wp(12)} />
      <Bone width="55%" height={wp(12)} />
    </View>
  ),
  products: () => (
    <View style={[styles.row, styles.clipped]}>
      {times(3, index => (
        <ProductBones key={index} />
      ))}
    </View>
  ),
  tracking_orders: orderBones,
  order_again: orderBones,
  reorder: orderBones,
  cuisines: () => (
    <View style={styles.row}>
      {times(4, index => (
        <View key={index} style={styles.cuisine}>
          <Bone width={wp(64)} height={wp(64)} />
          <Bone width={wp(48)} height={wp(10)} />
        </View>
      ))}
    </View>
  ),
  wallet_balance: () => (
    <View style={styles.card}>
      <Bone width="35%" height={wp(12)} />
      <Bone width="50%" height={wp(24)} />
    </View>
  ),
  webview: () => (
    <View style={styles.column}>
      <Bone width="100%" height={wp(40)} radius={normalize(16)} />
      <Bone width="100%" height={wp(200)} radius={RADIUS} />
    </View>
  ),
  hotels: () => (
    <View style={styles.column}>
      {times(2, row => (
        <View key={row} style={styles.row}>
          <HotelBones />
          <HotelBones />
        </View>
      ))}
    </View>
  ),
  flights: () => (
    <View style={styles.column}>
      <FlightBones />
      <FlightBones />
    </View>
  ),
};

const RADIUS = normalize(24);
const GAP = wp(12);
const LOGO = wp(32);
const ADD = wp(28);

const styles = StyleSheet.create({
  column: {gap: GAP},
  row: {flexDirection: 'row', gap: GAP},
  clipped: {overflow: 'hidden'},
  card: {
    gap: wp(8),
    padding: wp(12),
    borderRadius: RADIUS,
    overflow: 'hidden',
    backgroundColor: WHITE,
  },
  product: {width: wp(148)},
  // As flat as the cards that follow: taller ones would push the question out of sight.
  vendor: {flexDirection: 'row', alignItems: 'center', gap: wp(12), padding: wp(8)},
  beside: {width: wp(288)},
  cover: {width: wp(104)},
  half: {flex: 1},
  line: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  spread: {justifyContent: 'space-between'},
  texts: {flex: 1, gap: wp(6)},
  stars: {flexDirection: 'row', gap: wp(4)},
  end: {alignItems: 'center', gap: wp(6)},
  divider: {height: 1, backgroundColor: colors.border},
  cuisine: {flex: 1, alignItems: 'center', gap: wp(8)},
  logo: {
    position: 'absolute',
    bottom: wp(6),
    start: wp(6),
    width: LOGO,
    height: LOGO,
    borderRadius: normalize(10),
    backgroundColor: WHITE,
  },
  add: {
    position: 'absolute',
    bottom: wp(6),
    end: wp(6),
    width: ADD,
    height: ADD,
    borderRadius: ADD / 2,
    backgroundColor: WHITE,
  },
});
