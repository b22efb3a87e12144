import {Pressable, StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {hp} from '@/utils/sizing';

/** Looks like a search field, and leads to the page that has one. */
export const SearchBar = ({placeholder, onPress}: {placeholder: string; onPress: () => void}) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.bar, pressed && styles.pressed]}>
    <Icon name="search-line" size={20} color={colors.TextUnselected} />
    <CustomText type="P2" color={colors.TextUnselected}>
      {placeholder}
    </CustomText>
  </Pressable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: hp(44),
    borderRadius: hp(22),
    backgroundColor: colors.white,
  },
  pressed: {opacity: 0.7},
});
