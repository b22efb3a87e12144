import {Pressable, StyleSheet, View} from 'react-native';

import {CHIP_HEIGHT, FilterChip} from '@/components/chips/FilterChip';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import PromoOffer from '@/components/icons/PromoOffer';
import ProSvg from '@/components/icons/ProSvg';
import {List} from '@/components/List';
import {PlatformType} from '@/constants/enumerations';
import {ChipId, type SectionKind} from '@/constants/listing';
import {ALERT, BG_DEFAULT_V2, BLACK, PRIMARY, WHITE} from '@/constants/palette';
import {useExperiment} from '@/hooks/useExperiment';
import {useText} from '@/hooks/useText';
import type {SectionOf} from '@/records/listing';
import type {FilterChipItem} from '@/records/listingEntries';
import {
  useIsOutOfZone,
  useListingControls,
  useListingTarget,
  useListingValue,
} from '@/shop/listingTarget';
import {wp} from '@/utils/sizing';

import {ClearFilterChip} from './ClearFilterChip';
import {useChipPress} from './useChipPress';

/** Vendors beyond the zone deliver neither fast nor for free. */
const IN_ZONE_ONLY = [ChipId.FAST_DELIVERY, ChipId.FREE_DELIVERY];

function drawnIconOf({id, items}: FilterChipItem, isSelected: boolean) {
  const [ground, ink] = isSelected ? [WHITE, PRIMARY] : [PRIMARY, WHITE];
  switch (id) {
    case ChipId.OFFERS:
      return <PromoOffer primaryColor={ground} secondaryColor={ink} />;
    case ChipId.PRO:
      return <ProSvg background={ground} color={ink} width={wp(24)} height={wp(24)} />;
    case ChipId.SORT:
      return items.length > 0 && <Icon name="sort" size={18} color={isSelected ? WHITE : BLACK} />;
    default:
      return null;
  }
}

function FilterOptionsButton({count, onPress}: {count: number; onPress: () => void}) {
  const text = useText();
  const name = text('cuisines', 'Cuisines');
  return (
    <Pressable
      accessibilityRole="button"
      testID="filter_options_button"
      accessibilityLabel={count > 0 ? `${name}: ${count}` : name}
      onPress={onPress}
      style={styles.options}>
      <Icon name="adjust" size={wp(20)} />
      {count > 0 && (
        <View style={styles.badge}>
          <CustomText type="P4_BOLD" color={WHITE}>
            {count}
          </CustomText>
        </View>
      )}
    </Pressable>
  );
}

/** The chips of a listing's sort row, behind the button that opens all cuisines. */
export function TabSortItemsList({list}: {list: SectionOf<SectionKind.SORT>}) {
  const target = useListingTarget();
  const {selections, openCuisines} = useListingControls(target);
  const filterByTab = useChipPress(target);
  const selectedFilterBy = useListingValue(state => selections(state).selectedFilterBy);
  const cuisineCount = useListingValue(state => selections(state).selectedCuisines.length);
  const isOutOfZone = useIsOutOfZone(target);
  const hasTakeAway = useExperiment('takeaway').isOn;

  const chips = list.items.find(group => group.filters)?.filters;
  if (!chips?.length) {
    return null;
  }
  const hasCuisines = Boolean(list.items.find(group => group.cuisines)?.cuisines?.length);

  const renderChip = ({item: chip}: {item: FilterChipItem}) => {
    const isSelected = selectedFilterBy.some(({id}) => id === chip.id);
    return (
      <FilterChip
        label={chip.label}
        isSelected={isSelected}
        disabled={isOutOfZone && IN_ZONE_ONLY.includes(chip.id)}
        prefixIcon={chip.prefixIconEnabled && !chip.icon && drawnIconOf(chip, isSelected)}
        prefixIconUri={chip.prefixIconEnabled ? chip.icon : undefined}
        suffixIcon={
          chip.items.length > 0 && (
            <Icon name="chevron-down" size={18} color={isSelected ? WHITE : BLACK} />
          )
        }
        onPress={() => filterByTab(chip)}
      />
    );
  };

  return (
    <List
      horizontal
      data={chips.filter(({id}) => hasTakeAway || id !== ChipId.TAKE_AWAY)}
      keyExtractor={({id}) => String(id)}
      renderItem={renderChip}
      ListHeaderComponent={
        <>
          {hasCuisines && (
            <FilterOptionsButton count={cuisineCount} onPress={() => openCuisines(list.items)} />
          )}
          <ClearFilterChip />
        </>
      }
      gap={wp(8)}
      testID="filter_scroll_horizontal"
      style={[styles.row, target.platformId === PlatformType.COFFEE && styles.coffee]}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  row: {backgroundColor: WHITE},
  // No rounded corners: cafés that pass beneath the row would show in them.
  coffee: {paddingTop: wp(8)},
  content: {paddingHorizontal: wp(16), paddingVertical: wp(8)},
  options: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(44),
    height: CHIP_HEIGHT,
    borderRadius: CHIP_HEIGHT / 2,
    backgroundColor: BG_DEFAULT_V2,
  },
  badge: {
    position: 'absolute',
    top: -4,
    end: -4,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    backgroundColor: ALERT,
  },
});
