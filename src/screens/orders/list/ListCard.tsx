import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {ChevronPill} from '@/components/cardParts';
import {CustomText} from '@/components/CustomText';
import {ProgressLine} from '@/components/ProgressLine';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

type UnderWay = {
  /** How full each of the three steps is, in percent. */
  steps: number[];
};
type Past = {amount?: string; note: string; button: ReactNode};

type Props = {
  picture: ReactNode;
  name: string;
  line: string;
  onPress: () => void;
} & (UnderWay | Past);

/** The card of an order or a trip. */
export function ListCard({picture, name, line, onPress, ...end}: Props) {
  const text = useText();
  return (
    <View style={styles.card}>
      {/* A button may not lie in a button, so this one lies behind the whole card. */}
      <Pressable
        accessibilityRole="button"
        aria-label={`${name}, ${line}`}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.row, styles.untouched]}>
        <View style={styles.picture}>{picture}</View>
        <View style={styles.texts}>
          <CustomText type="P1_MEDIUM" line={1} color={colors.TextSelected}>
            {name}
          </CustomText>
          <CustomText type="P3" line={2} color={colors.TextUnselected}>
            {line}
          </CustomText>
        </View>
        {'steps' in end ? (
          <ChevronPill label={text('Track', 'Track')} color={colors.secondary.light} />
        ) : (
          <CustomText type="P2_BOLD" color={colors.TextSelected}>
            {end.amount}
          </CustomText>
        )}
      </View>
      {'steps' in end ? (
        <View style={[styles.steps, styles.untouched]}>
          {end.steps.map((progress, index) => (
            <ProgressLine key={index} progress={progress} animate={!end.steps[index + 1]} />
          ))}
        </View>
      ) : (
        <View pointerEvents="box-none" style={styles.row}>
          <View style={[styles.texts, styles.untouched]}>
            <CustomText type="P3_MEDIUM" line={2} color={colors.TextUnselected}>
              {end.note}
            </CustomText>
          </View>
          {end.button}
        </View>
      )}
    </View>
  );
}

export const CardButton = (props: Parameters<typeof ButtonV2>[0]) => (
  <ButtonV2 size="small" variant="secondary" style={styles.button} {...props} />
);

const styles = StyleSheet.create({
  card: {gap: wp(10), padding: wp(12), borderRadius: 24, backgroundColor: colors.background},
  untouched: {pointerEvents: 'none'},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(10)},
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(48),
    height: wp(48),
    borderRadius: 12,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  texts: {flex: 1, gap: 2},
  steps: {flexDirection: 'row', gap: 4, paddingBottom: 2},
  button: {paddingVertical: wp(8), backgroundColor: colors.white},
});
