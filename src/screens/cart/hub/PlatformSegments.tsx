import {useEffect, useRef, useState} from 'react';
import {type LayoutRectangle, Pressable, ScrollView, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {hp, wp} from '@/utils/sizing';

const DARK = '#1C1C1C';
const GREY = '#8A94A6';
const MARGIN = 8;

type Props = {
  segments?: {platformId: number; name: string; count: number}[];
  activePlatformId?: number;
  onSelect: (platformId: number) => void;
};

type Place = Pick<LayoutRectangle, 'x' | 'width'>;

/** The offset at which a segment starts just inside the row's leading edge. */
export const offsetFor = ({x, width}: Place, rowWidth: number, isMirrored: boolean) =>
  Math.max(0, isMirrored ? x + width - rowWidth + MARGIN : x - MARGIN);

/** The hub's tabs. */
export function PlatformSegments({segments = [], activePlatformId = 0, onSelect}: Props) {
  const row = useRef<ScrollView>(null);
  const [rowWidth, setRowWidth] = useState(0);
  const [places, setPlaces] = useState<Record<number, Place | undefined>>({});
  const place = places[activePlatformId];
  useEffect(() => {
    if (place && rowWidth) {
      row.current?.scrollTo({x: offsetFor(place, rowWidth, isRTL()), animated: true});
    }
  }, [place, rowWidth]);

  return (
    segments.length > 0 && (
      <ScrollView
        ref={row}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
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
                setPlaces(held => ({...held, [platformId]: layout}))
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
      </ScrollView>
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
