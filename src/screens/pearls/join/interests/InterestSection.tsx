import {Sideways} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import type {InterestId} from '@/records/pearlsClub';
import {ChipPill} from '@/screens/pearls/join/form/ChipPill';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {hp, wp} from '@/utils/sizing';

import {type Interests, splitIntoTwoRows} from './interestRules';
import {RestaurantCategory} from './RestaurantCategory';

type Props = {section: Interests; selectedIds: InterestId[]; onToggle: (id: InterestId) => void};

export function InterestSection({section, selectedIds, onToggle}: Props) {
  const choice = (id: InterestId) => ({
    selected: selectedIds.includes(id),
    onPress: () => onToggle(id),
  });
  const pieces =
    section.type === 'categories'
      ? section.items.map(item => (
          <RestaurantCategory key={item.id} item={item} {...choice(item.id)} />
        ))
      : section.chips.map(({id, label}) => (
          <ChipPill
            key={id}
            label={label}
            size="small"
            variant="filled"
            flex={false}
            {...choice(id)}
          />
        ));

  return (
    <View style={styles.section}>
      <CustomText type="H3" accessibilityRole="header" style={styles.title}>
        {section.title}
      </CustomText>
      {section.type === 'chips' && section.chipLayout === 'wrap' ? (
        <View style={[styles.row, styles.wrapped]}>{pieces}</View>
      ) : (
        <Sideways>
          <View style={styles.rows}>
            {splitIntoTwoRows(pieces).map((row, index) => (
              <View key={index} style={styles.row}>
                {row}
              </View>
            ))}
          </View>
        </Sideways>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {gap: hp(12)},
  title: {paddingHorizontal: wp(16), fontSize: wp(20), fontWeight: '900', color: pearlsTheme.text},
  rows: {gap: wp(8), paddingHorizontal: wp(16)},
  row: {flexDirection: 'row', gap: wp(8)},
  wrapped: {flexWrap: 'wrap', paddingHorizontal: wp(16)},
});
