import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import TopNavbar from '@/components/headers/TopNavbar';
import {List} from '@/components/List';
import {Picture} from '@/components/Picture';
import {BG_DEFAULT, colors, WHITE} from '@/constants/palette';
import {chosen} from '@/device/chosen';
import type {Deals} from '@/records/deals';
import type {CuisineListItem} from '@/records/listingEntries';
import {useAppSelector} from '@/store/hooks';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

export const GRID_INSET = 16;
const CHIP_WIDTH = wp(72);
const OVERLAP = wp(24);

type ChipProps = {cuisine: CuisineListItem; isSelected: boolean; onPress: () => void};

function CuisineChip({cuisine, isSelected, onPress}: ChipProps) {
  return (
    <Pressable
      accessibilityRole="button"
      {...chosen(isSelected)}
      onPress={onPress}
      style={styles.chip}>
      <View style={[styles.ring, isSelected && styles.chosenRing]}>
        <Picture source={cuisine.image_v2} style={styles.cuisine} />
      </View>
      <CustomText
        type={isSelected ? 'P3_BOLD' : 'P3_MEDIUM'}
        line={1}
        textAlign="center"
        color={isSelected ? colors.primary : colors.TextSelected}>
        {cuisine.name_english}
      </CustomText>
    </Pressable>
  );
}

type Props = {
  header: Deals['header'];
  selectedCuisineId: number | null;
  onCuisinePress: (cuisine: CuisineListItem) => void;
};

/** Title, banner and cuisines. It reaches over the grid's margins to the edges of the screen. */
export function DealsHeader({header, selectedCuisineId, onCuisinePress}: Props) {
  const cuisines = useAppSelector(state => state.home.deals_cuisines);
  const watermark = useAppSelector(
    state => state.splash.splashData.background_image?.watermarklogo,
  );
  const ground = header?.bgColor || colors.primary;
  return (
    <View style={styles.header}>
      <TopNavbar
        isBackEnabled
        isFromCart
        title={header?.title}
        titleColor={header?.textColor || WHITE}
        statusBarColor={ground}
        containerStyles={{backgroundColor: ground}}
      />
      <Picture source={header?.image || watermark} style={styles.banner} />
      <View style={styles.card}>
        <View style={styles.handle} />
        <List
          horizontal
          data={cuisines}
          keyExtractor={({name, id}) => name || String(id)}
          estimatedItemSize={CHIP_WIDTH}
          gap={wp(4)}
          contentContainerStyle={styles.chips}
          renderItem={({item}) => (
            <CuisineChip
              cuisine={item}
              isSelected={item.id === selectedCuisineId}
              onPress={() => onCuisinePress(item)}
            />
          )}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {marginHorizontal: -GRID_INSET},
  banner: {height: SCREEN_WIDTH / 2, backgroundColor: BG_DEFAULT},
  card: {
    marginTop: -OVERLAP,
    paddingBottom: wp(16),
    borderTopStartRadius: OVERLAP,
    borderTopEndRadius: OVERLAP,
    backgroundColor: WHITE,
  },
  handle: {
    alignSelf: 'center',
    width: wp(36),
    height: 4,
    marginVertical: wp(10),
    borderRadius: 2,
    backgroundColor: colors.border,
  },
  chips: {paddingHorizontal: wp(12)},
  chip: {alignItems: 'center', gap: wp(4), width: CHIP_WIDTH},
  ring: {padding: 4, borderWidth: 1, borderRadius: 999, borderColor: BG_DEFAULT},
  chosenRing: {padding: 2, borderWidth: 3, borderColor: colors.primary},
  cuisine: {width: wp(54), height: wp(54), borderRadius: wp(27)},
});
