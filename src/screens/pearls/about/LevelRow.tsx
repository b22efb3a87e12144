import {BlurFill} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';
import Svg, {Path} from 'react-native-svg';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {PEARL_TIER_LEVEL} from '@/constants/enumerations';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import type {PearlLevels} from '@/records/pearls';
import {PearlsIcons} from '@/screens/pearls/look/PearlsIcons';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

export const LEVEL_GAP = wp(24);
const RING = wp(44);
/** A single line is clipped, and the dots under Arabic letters need the room. */
const NAME_LINE = wp(isRTL() ? 36 : 24);
const BAND = pearlsTheme.surface_secondary;

type Props = {item: PearlLevels['tiers'][number]; isFirst: boolean; isLast: boolean};

/** One tier on the timeline, with its benefits. */
export function LevelRow({item, isFirst, isLast}: Props) {
  const text = useText();
  const reached = useAppSelector(state => selectPearlLoyaltyData(state)?.tier_level);
  const isLocked = item.level > (reached || PEARL_TIER_LEVEL.BRONZE);
  return (
    <View>
      {!isLast && <View style={styles.line} />}
      <View style={styles.head}>
        <View style={styles.ring}>
          {item.icon ? <Picture source={item.icon} style={styles.pearl} /> : null}
          {isLocked && (
            <View
              accessible
              accessibilityRole="image"
              accessibilityLabel={text('locked', 'Locked')}
              style={styles.lock}>
              <BlurFill type="light" tint="rgba(0,0,0,0.16)" radius={wp(14)} />
              <View>
                <PearlsIcons.Lock width={wp(13)} height={wp(13)} color={pearlsTheme.text_on_dark} />
              </View>
            </View>
          )}
          {!isFirst && <Wedges isAbove />}
          {!isLast && <Wedges isAbove={false} />}
        </View>
        <CustomText
          type="AEONIK_BLACK"
          fontSize={wp(20)}
          lineHeight={NAME_LINE}
          line={1}
          color={pearlsTheme.text}
          accessibilityRole="header"
          style={styles.wide}>
          {item.name}
        </CustomText>
        <CustomText fontSize={wp(14)} lineHeight={wp(20)} line={1} color={pearlsTheme.text_muted}>
          {item.range}
        </CustomText>
      </View>
      {item.items.map(({label, value}, place) => (
        <View key={`${item.level}_${place}_${label}`} style={styles.benefit}>
          <CustomText
            fontSize={wp(14)}
            lineHeight={wp(20)}
            line={1}
            color={pearlsTheme.text}
            style={styles.wide}>
            {label}
          </CustomText>
          {value ? (
            <CustomText
              type="P2_BOLD"
              fontSize={wp(14)}
              lineHeight={wp(16)}
              color={pearlsTheme.text}>
              {value}
            </CustomText>
          ) : null}
        </View>
      ))}
    </View>
  );
}

const TimelineScallop = ({width = 13, height = 16}: {width?: number; height?: number}) => (
  <Svg width={width} height={height} viewBox="0 0 13 16">
    <Path d="M2 16C2 16 2 8 13 0L0 5L2 16Z" fill={BAND} />
  </Svg>
);

/** The two curves that join the line to a ring: one drawing, mirrored about the line. */
function Wedges({isAbove}: {isAbove: boolean}) {
  const first = isRTL() ? 1 : -1;
  return [first, -first].map((scaleX, slot) => (
    <View
      key={slot}
      style={[
        styles.wedge,
        {
          top: isAbove ? -wp(11) : wp(39),
          start: slot === 0 ? wp(8) : wp(23),
          transform: [{scaleX}, {scaleY: isAbove ? -1 : 1}],
        },
      ]}>
      <TimelineScallop width={wp(13)} height={wp(16)} />
    </View>
  ));
}

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    top: RING / 2,
    bottom: -LEVEL_GAP,
    start: (RING - wp(6)) / 2,
    width: wp(6),
    borderRadius: wp(3),
    backgroundColor: BAND,
  },
  head: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    backgroundColor: BAND,
  },
  pearl: {position: 'absolute', width: wp(40), height: wp(40), borderRadius: wp(20)},
  lock: {alignItems: 'center', justifyContent: 'center', width: wp(28), height: wp(28)},
  wedge: {position: 'absolute'},
  wide: {flex: 1},
  benefit: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    marginTop: wp(8),
    marginStart: RING + wp(12),
  },
});
