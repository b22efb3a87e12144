import {Sideways} from '@brevant/design-system';
import {useEffect, useRef, useState} from 'react';
import {Pressable, type ScrollView, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {xOf} from '@/device/scrolling';
import {sumOf} from '@/store/cart/lines';
import {hp, wp} from '@/utils/sizing';

const DARK = '#1C1C1C';
const GREY = '#8A94A6';
const MARGIN = 8;

type Props = {
  segments?: {platformId: number; name: string; count: number}[];
  activePlatformId?: number;
  onSelect: (platformId: number) => void;
};

/** The hub's tabs. The active one is brought to the row's leading edge. */
export function PlatformSegments({segments = [], activePlatformId = 0, onSelect}: Props) {
  const row = useRef<ScrollView>(null);
  const [rowWidth, setRowWidth] = useState(0);
  const [widths, setWidths] = useState<Record<number, number | undefined>>({});

  // From widths, not from positions: a browser does not tell when a segment has only moved.
  const widthOf = (some: typeof segments) => sumOf(some, one => widths[one.platformId] ?? 0);
  const active = segments.findIndex(one => one.platformId === activePlatformId);
  const range = Math.max(0, widthOf(segments) + 2 * MARGIN - rowWidth);
  const distance = Math.min(range, widthOf(segments.slice(0, Math.max(0, active))));
  useEffect(() => {
    row.current?.scrollTo({x: xOf(distance, range), animated: true});
  }, [distance, range]);

  return (
    segments.length > 0 && (
      <Sideways
        ref={row}
        role="tablist"
        onLayout={({nativeEvent}) => setRowWidth(nativeEvent.layout.width)}
        style={styles.row}
        contentContainerStyle={styles.content}>
        {segments.map(({platformId, name, count}) => {
          const isActive = platformId === activePlatformId;
          return (
            <Pressable
              key={platformId}
              role="tab"
              aria-selected={isActive}
              aria-label={`${name}, ${count}`}
              onPress={() => onSelect(platformId)}
              onLayout={({nativeEvent: {layout}}) =>
                setWidths(held => ({...held, [platformId]: layout.width}))
              }
              style={[styles.segment, isActive && styles.active]}>
              <CustomText type={isActive ? 'P2_BOLD' : 'P2_MEDIUM'} color={isActive ? DARK : GREY}>
                {name}
              </CustomText>
              <View style={[styles.badge, isActive && styles.activeBadge]}>
                <CustomText type="P3_BOLD" color={isActive ? colors.white : colors.TextUnselected}>
                  {count}
                </CustomText>
              </View>
            </Pressable>
          );
        })}
      </Sideways>
    )
  );
}

const styles = StyleSheet.create({
  row: {flexGrow: 0, flexShrink: 0, backgroundColor: colors.white},
  content: {paddingHorizontal: MARGIN},
  segment: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(6),
    paddingHorizontal: wp(10),
    paddingVertical: hp(10),
    borderBottomWidth: 3,
    borderBottomColor: colors.transparent,
  },
  active: {borderBottomColor: DARK},
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: wp(22),
    height: wp(22),
    paddingHorizontal: wp(6),
    borderRadius: wp(11),
    backgroundColor: colors.secondary.button,
  },
  activeBadge: {backgroundColor: DARK},
});
