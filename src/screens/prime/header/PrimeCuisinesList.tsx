import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {CustomText} from '@/components/CustomText';
import {List} from '@/components/List';
import {Picture} from '@/components/Picture';
import {haptic} from '@/device/haptics';
import type {CuisineListItem} from '@/records/listingEntries';
import {usePrimeTheme} from '@/screens/prime/usePrimeTheme';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {getSelectedCuisineById} from '@/store/prime/primeSelectors';
import {selectCuisine, unselectCuisine} from '@/store/prime/primeSlice';
import {hp, normalize, wp} from '@/utils/sizing';

const WIDTH = wp(68);
const GAP = wp(12);

function Cuisine({item}: {item: CuisineListItem}) {
  const dispatch = useAppDispatch();
  const theme = usePrimeTheme();
  const isActive = useAppSelector(state => getSelectedCuisineById(state, item.id) !== undefined);
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isActive}
      activeOpacity={0.8}
      onPress={() => {
        haptic('impactLight');
        dispatch(isActive ? unselectCuisine(item.id) : selectCuisine(item.id));
      }}
      style={styles.chip}>
      <View style={[styles.box, isActive && styles.active]}>
        <Picture source={item.image} resizeMode="contain" style={styles.picture} />
      </View>
      <CustomText
        type="AEONIK_MEDIUM"
        fontSize={normalize(14)}
        line={1}
        textAlign="center"
        color={theme.text.primary}>
        {item.name_english}
      </CustomText>
    </TouchableOpacity>
  );
}

/** Any number of cuisines can be chosen at once. */
export const PrimeCuisinesList = ({cuisines}: {cuisines: CuisineListItem[]}) => (
  <List
    horizontal
    data={cuisines}
    keyExtractor={({id}) => String(id)}
    renderItem={({item}) => <Cuisine item={item} />}
    estimatedItemSize={WIDTH}
    gap={GAP}
    contentContainerStyle={styles.content}
  />
);

export function PrimeCuisinesListSkelton() {
  const {card} = usePrimeTheme();
  return (
    <View style={styles.bones}>
      {Array.from({length: 5}, (_, index) => (
        <View key={index} style={styles.chip}>
          <Bone width={WIDTH} height={hp(68)} radius={hp(20)} color={card} />
          <Bone width={WIDTH} height={hp(12)} color={card} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: wp(16)},
  chip: {gap: hp(6), width: WIDTH},
  box: {padding: hp(4), borderRadius: hp(20)},
  active: {backgroundColor: 'rgba(255, 255, 255, 0.08)', boxShadow: 'inset 0 0 0 1px #F9D9B4'},
  picture: {height: hp(60)},
  bones: {flexDirection: 'row', gap: GAP},
});
