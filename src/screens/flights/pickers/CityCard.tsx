import {memo} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import type {AirportGroup} from '@/records/flight';
import {normalize, wp} from '@/utils/sizing';

import {FlagIcon} from './FlagIcon';
import {highlightText} from './highlightText';

export type AirportOption = AirportGroup['options'][number];

/** What is searched for, and whether every place where it occurs is marked. */
export type Marking = {typed: string; everywhere: boolean};

type WordsProps = Marking & {type: 'P1_SB' | 'P2_MEDIUM' | 'P3'; line: number; children: string};

const INK = {
  P1_SB: colors.TextSelected,
  P2_MEDIUM: colors.TextSelected,
  P3: colors.TextUnselected,
};

const Words = ({type, line, typed, everywhere, children}: WordsProps) => (
  <CustomText type={type} line={line} color={INK[type]}>
    {highlightText(children, typed, everywhere).map(({text, isFound}, index) =>
      isFound ? (
        <CustomText key={index} type={type} color={colors.primary}>
          {text}
        </CustomText>
      ) : (
        text
      ),
    )}
  </CustomText>
);

const FORWARD = isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line';

type Props = {
  city: AirportGroup;
  marking: Marking;
  isOpen: boolean;
  onToggle: (city: AirportGroup) => void;
  onPick: (airport: AirportOption, city: AirportGroup) => void;
};

/** A city; a tap shows its airports. */
export const CityCard = memo(function CityCard({city, marking, isOpen, onToggle, onPick}: Props) {
  const {title, sub_title, icon, options} = city;
  return (
    <View style={styles.card}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[title, sub_title].filter(Boolean).join(', ')}
        aria-expanded={isOpen}
        onPress={() => {
          haptic('impactLight');
          onToggle(city);
        }}
        style={({pressed}) => [styles.row, pressed && styles.pressed]}>
        <FlagIcon icon={icon} countryName={sub_title} />
        <View style={styles.words}>
          <Words type="P1_SB" line={1} {...marking}>
            {title}
          </Words>
          <Words type="P3" line={1} {...marking}>
            {sub_title}
          </Words>
        </View>
        <Icon
          name={isOpen ? 'arrow-up-s-line' : FORWARD}
          size={wp(20)}
          color={colors.TextUnselected}
        />
      </Pressable>
      {isOpen &&
        options.map(airport => (
          <Pressable
            key={airport.code}
            accessibilityRole="button"
            accessibilityLabel={`${airport.name}, ${airport.code}`}
            onPress={() => {
              haptic('impactLight');
              onPick(airport, city);
            }}
            style={({pressed}) => [styles.row, styles.airport, pressed && styles.pressed]}>
            <View style={styles.lead}>
              <Icon name="flight" size={wp(18)} color={colors.primary} />
            </View>
            <View style={styles.words}>
              <Words type="P2_MEDIUM" line={2} {...marking}>
                {airport.name}
              </Words>
              <Words type="P3" line={1} {...marking}>
                {airport.code}
              </Words>
            </View>
            <Icon name={FORWARD} size={wp(18)} color={colors.graphic} />
          </Pressable>
        ))}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: wp(16),
    borderRadius: normalize(24),
    backgroundColor: colors.white,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12), minHeight: wp(64)},
  airport: {
    minHeight: wp(56),
    paddingVertical: wp(8),
    borderTopWidth: 1,
    borderTopColor: colors.background,
  },
  lead: {alignItems: 'center', width: wp(24)},
  pressed: {opacity: 0.6},
  words: {flex: 1, gap: 2},
});
