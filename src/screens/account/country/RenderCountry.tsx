import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import type {Country} from '@/records/startup';
import {localCountryName} from '@/store/app/phoneCountries';
import {normalize} from '@/utils/sizing';

type RenderCountryProps = {
  country: Country;
  isChosen: boolean;
  isLast: boolean;
  onPress: (country: Country) => void;
};

export function RenderCountry({country, isChosen, isLast, onPress}: RenderCountryProps) {
  const name = localCountryName(country.english_name);
  const mark = isChosen ? colors.primary : colors.grey.medium;
  return (
    <>
      <Pressable
        accessibilityRole="radio"
        aria-checked={isChosen}
        accessibilityLabel={name}
        android_ripple={{borderless: true}}
        style={({pressed}) => [styles.row, pressed && styles.pressed]}
        onPress={() => onPress(country)}>
        <View style={styles.flag}>
          <Picture source={country.flagImg} style={styles.picture} />
        </View>
        <CustomText type="P2_MEDIUM" lineHeight={normalize(18)} style={styles.name}>
          {name}
        </CustomText>
        <View
          style={[
            styles.radio,
            {borderColor: mark, backgroundColor: isChosen ? mark : colors.background},
          ]}>
          <View style={[styles.dot, isChosen && styles.dotChosen]} />
        </View>
      </Pressable>
      {!isLast && <View style={styles.divider} />}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginVertical: 5,
    paddingVertical: 8,
    paddingStart: 15,
    paddingEnd: 5,
    borderRadius: 25,
  },
  pressed: {opacity: 0.6},
  flag: {padding: 10, borderRadius: 22, backgroundColor: colors.background},
  picture: {width: 23, height: 23, borderRadius: 12},
  name: {flex: 1},
  radio: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 11,
  },
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: colors.background},
  dotChosen: {backgroundColor: colors.white},
  divider: {height: 1, backgroundColor: colors.background},
});
