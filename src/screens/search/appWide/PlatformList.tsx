import {Keyboard, Pressable, StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {List} from '@/components/List';
import {colors} from '@/constants/palette';
import {chosen as asChosen} from '@/device/chosen';
import {haptic} from '@/device/haptics';
import {ALL_VERTICALS, type SearchPlatform} from '@/records/search';
import {useAppSelector} from '@/store/hooks';
import {selectSearch} from '@/store/search/searchSlice';
import {wp} from '@/utils/sizing';

/** Null stands for all verticals. */
type Props = {chosen: number | null; selectPlatform: (id: number | null) => void};

function RenderPlatfrom({item, chosen, selectPlatform}: Props & {item: SearchPlatform}) {
  const isDisabled = useAppSelector(state => selectSearch(state).searchLoading);
  const id = item.id === ALL_VERTICALS ? null : item.id;
  const isSelected = id === chosen;
  return (
    <Pressable
      accessibilityRole="button"
      testID={`${item.name}_category_button`}
      {...asChosen(isSelected)}
      disabled={isDisabled}
      onPress={() => {
        haptic('impactLight');
        Keyboard.dismiss();
        selectPlatform(id);
      }}
      style={[styles.chip, isSelected && styles.selected]}>
      <CustomText type="P1_SB" color={isSelected ? colors.TextSelected : colors.TextUnselected}>
        {item.name}
      </CustomText>
    </Pressable>
  );
}

/** The verticals that a global search can be narrowed to. */
export function PlatformList(props: Props) {
  const platforms = useAppSelector(state => selectSearch(state).searchPlatforms);
  return (
    <List
      horizontal
      data={platforms}
      keyExtractor={({id}) => String(id)}
      gap={wp(20)}
      testID="category_scroll_horizontal"
      contentContainerStyle={styles.row}
      renderItem={({item}) => <RenderPlatfrom item={item} {...props} />}
    />
  );
}

const styles = StyleSheet.create({
  row: {paddingHorizontal: wp(16)},
  chip: {
    justifyContent: 'center',
    height: 35,
    borderBottomWidth: 2,
    borderBottomColor: colors.transparent,
  },
  selected: {borderBottomColor: colors.TextSelected},
});
