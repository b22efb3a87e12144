import {Sideways} from '@brevant/design-system';
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Tag} from '@/components/Tag';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import type {PenaltyTable} from './fareRules';
import {FareRulesText} from './FareRulesText';

/** Three of them fit into the sheet. */
const COLUMN = wp(105);

/** The penalties of one way, and on demand all that the airline says about it. */
export function PenaltyTableView({table}: {table: PenaltyTable}) {
  const text = useText();
  const [isOpen, setOpen] = useState(false);
  const {title, subtitle, fareCode, columns, rows, detail} = table;
  const line = (cells: string[], isHead = false) =>
    cells.map((cell, at) => (
      <CustomText
        key={columns[at]?.id}
        type={isHead ? 'P3_BOLD' : 'P3'}
        textAlign={columns[at]?.align}
        color={isHead ? colors.TextUnselected : colors.TextSelected}
        style={styles.cell}>
        {cell}
      </CustomText>
    ));
  return (
    <View style={styles.table}>
      {title || subtitle || fareCode ? (
        <View style={styles.head}>
          <View style={styles.words}>
            {title ? (
              <CustomText type="H4" color={colors.TextSelected}>
                {title}
              </CustomText>
            ) : null}
            {subtitle ? (
              <CustomText type="P3" color={colors.TextUnselected}>
                {subtitle}
              </CustomText>
            ) : null}
          </View>
          {fareCode ? <Tag label={fareCode} /> : null}
        </View>
      ) : null}
      <Sideways showsHorizontalScrollIndicator bounces={false}>
        <View style={{width: COLUMN * Math.max(columns.length, 1)}}>
          <View style={[styles.row, styles.headRow]}>
            {line(
              columns.map(({label}) => label),
              true,
            )}
          </View>
          {rows.map((cells, at) => (
            // oxlint-disable-next-line react/no-array-index-key -- two rows may say the same
            <View key={at} style={[styles.row, at > 0 && styles.separated]}>
              {line(cells)}
            </View>
          ))}
        </View>
      </Sideways>
      {detail ? (
        <>
          <Pressable
            accessibilityRole="button"
            aria-expanded={isOpen}
            onPress={() => {
              haptic('impactLight');
              setOpen(!isOpen);
            }}
            style={styles.toggle}>
            <CustomText type="P2_MEDIUM" color={colors.primary} style={styles.words}>
              {text('flights_full_fare_rules_detail', 'Full fare rules detail')}
            </CustomText>
            <Icon
              name={isOpen ? 'arrow-up-s' : 'arrow-down-s'}
              size={wp(20)}
              color={colors.primary}
            />
          </Pressable>
          {isOpen && <FareRulesText content={detail} />}
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  table: {
    gap: wp(8),
    padding: wp(12),
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: wp(16),
  },
  head: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  words: {flex: 1},
  row: {flexDirection: 'row', paddingVertical: wp(8)},
  headRow: {borderRadius: wp(8), backgroundColor: colors.background},
  separated: {borderTopWidth: 1, borderTopColor: colors.background},
  cell: {width: COLUMN, paddingHorizontal: wp(6)},
  toggle: {flexDirection: 'row', alignItems: 'center', minHeight: wp(40)},
});
