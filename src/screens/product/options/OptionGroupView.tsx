import {StyleSheet, View} from 'react-native';

import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {OptionDesign, type OptionGroup} from '@/records/productDetails';
import {isHiddenGroup, parentOptionOf} from '@/utils/price/options';
import {wp} from '@/utils/sizing';

import {GroupHeader} from './GroupHeader';
import {DesignType1, DesignType2, DesignType3, DesignType4} from './OptionRows';
import {TileGrid} from './TileGrid';

const ROWS: Partial<Record<number, typeof DesignType1>> = {
  [OptionDesign.RADIO_ROWS]: DesignType2,
  [OptionDesign.CHECK_ROWS]: DesignType3,
  [OptionDesign.STEPPER_ROWS]: DesignType4,
};

type Props = {
  item: OptionGroup;
  /** All groups of the product, among them this one's parent. */
  groups: OptionGroup[];
  /** In place of the header's own words for how far a required choice has come. */
  progressLabel?: string;
  onChoose: (choiceIndex: number, quantity: number) => void;
};

/** One option group, on the product page or in a pop-up. */
export function OptionGroupView({item, groups, progressLabel, onChoose}: Props) {
  const {theme} = useVerticalTheme();
  if (isHiddenGroup(item)) {
    return null;
  }
  const design: OptionDesign = item.DesignType || OptionDesign.TILES;
  const Row = ROWS[design] ?? DesignType1;
  const parent = parentOptionOf(groups, item);

  const rows = item.options.map((option, choiceIndex) => (
    <Row
      key={choiceIndex}
      product={option}
      max_selection={item.max_selection}
      isSelected={option.added === true}
      onPress={(quantity = 1) => onChoose(choiceIndex, quantity)}
    />
  ));

  const isGrid = design === OptionDesign.TILES;
  return (
    <View style={isGrid ? styles.grid : styles.list}>
      <GroupHeader
        group={item}
        parentName={parent?.added ? parent.english_name : undefined}
        progressLabel={progressLabel}
      />
      {isGrid ? (
        <TileGrid columns={3}>{rows}</TileGrid>
      ) : (
        rows.map((row, at) => (
          <View key={row.key} style={at > 0 && [styles.divided, {borderColor: theme.card}]}>
            {row}
          </View>
        ))
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {gap: wp(12)},
  list: {marginBottom: -wp(8)},
  divided: {borderTopWidth: 1},
});
