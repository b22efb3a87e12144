import {useState} from 'react';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {BORDER, PRIMARY, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Id} from '@/records/shape';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setFavoriteBrands} from '@/store/splash/splashSlice';
import {wp} from '@/utils/sizing';

import {type PageProps, WelcomePage} from './WelcomePage';

/** The choice waits in the store until the pages have closed, and for a guest until the first sign-in. */
export function ChooseBrands(props: PageProps) {
  const text = useText();
  const dispatch = useAppDispatch();
  const brands = useAppSelector(state => state.splash.splashData.onBoarding?.favoriteBrands);
  const [chosen, setChosen] = useState<Id[]>([]);

  const toggle = (id: Id) =>
    setChosen(ids => (ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id]));

  function keep() {
    dispatch(setFavoriteBrands(chosen));
    props.onChangePage(5);
  }

  return (
    <WelcomePage {...props} page={4} onNext={keep}>
      <CustomText
        type="AEONIK_BLACK"
        fontSize={wp(24)}
        lineHeight={wp(32)}
        textAlign="center"
        accessibilityRole="header"
        style={styles.title}>
        {text('choose_brands', 'Choose your favourite brands')}
      </CustomText>
      <ScrollView contentContainerStyle={styles.grid}>
        {brands?.map(({id, vendorIcon, vendorName}) => (
          <Pressable
            key={id}
            accessibilityRole="checkbox"
            aria-checked={chosen.includes(id)}
            onPress={() => toggle(id)}
            style={styles.cell}>
            <View style={[styles.tile, chosen.includes(id) && styles.chosen]}>
              <Picture source={vendorIcon} resizeMode="contain" style={styles.logo} />
            </View>
            <CustomText type="P4_MEDIUM" textAlign="center" line={1}>
              {vendorName}
            </CustomText>
          </Pressable>
        ))}
      </ScrollView>
    </WelcomePage>
  );
}

const styles = StyleSheet.create({
  title: {padding: 20},
  grid: {flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, paddingHorizontal: 16},
  cell: {width: '25%', gap: 6, paddingHorizontal: 4},
  tile: {padding: 4, borderWidth: 2, borderColor: BORDER, borderRadius: 20, backgroundColor: WHITE},
  chosen: {borderColor: PRIMARY, backgroundColor: '#e7f1ff'},
  logo: {height: Math.min(68, wp(64)), borderRadius: 14},
});
