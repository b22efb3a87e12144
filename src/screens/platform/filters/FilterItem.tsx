import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {BLACK, DISABLED, PRIMARY, WHITE} from '@/constants/palette';
import {chosen} from '@/device/chosen';
import type {FilterCategoryItem} from '@/records/listingEntries';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

type Look = {item: FilterCategoryItem; Selected: boolean};
type Props = Look & {Disabled: boolean; onPress: (item: FilterCategoryItem) => void};

const TILE_DESIGN = 1;
const SIDE = wp(76);

function Tile({item, Selected}: Look) {
  const watermark = useAppSelector(state => state.splash.splashData.background_image);
  return (
    <View style={styles.tile}>
      <Picture
        source={item.category_img || watermark?.watermarklogo}
        style={[
          styles.square,
          !item.category_img && {backgroundColor: watermark?.watermarkLogoColorCode},
        ]}
      />
      {Selected && (
        <View style={[styles.square, styles.frame]}>
          <View style={styles.check}>
            <Icon name="checkbox-circle-fill" size={22} color={PRIMARY} />
          </View>
        </View>
      )}
      <CustomText
        type="P3_MEDIUM"
        line={2}
        textAlign="center"
        color={item.txt_color || BLACK}
        style={styles.name}>
        {item.name}
      </CustomText>
    </View>
  );
}

function Pill({item, Selected}: Look) {
  return (
    <View
      style={[styles.pill, Selected ? styles.chosen : {backgroundColor: item.bg_color || WHITE}]}>
      {item.category_img ? <Picture source={item.category_img} style={styles.icon} /> : null}
      <CustomText type="P2_MEDIUM" color={Selected ? WHITE : item.txt_color || BLACK}>
        {item.name}
      </CustomText>
    </View>
  );
}

export function FilterItem({item, Selected, Disabled, onPress}: Props) {
  const Shape = item.DesignType === TILE_DESIGN ? Tile : Pill;
  return (
    <Pressable
      accessibilityRole="button"
      testID={`${item.name}_button`}
      {...chosen(Selected)}
      disabled={Disabled}
      onPress={() => onPress(item)}
      style={Disabled && styles.disabled}>
      <Shape item={item} Selected={Selected} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  disabled: {opacity: 0.3},
  tile: {gap: wp(6), width: SIDE},
  square: {width: SIDE, height: SIDE, borderRadius: wp(18)},
  frame: {position: 'absolute', borderWidth: 4, borderColor: PRIMARY},
  check: {alignSelf: 'flex-start', margin: 2, borderRadius: 11, backgroundColor: WHITE},
  name: {textTransform: 'capitalize'},
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(6),
    minWidth: 80,
    height: wp(38),
    paddingHorizontal: wp(12),
    borderRadius: 100,
    borderWidth: 1,
    borderColor: DISABLED,
  },
  chosen: {backgroundColor: BLACK, borderColor: BLACK},
  icon: {width: 20, height: 20},
});
