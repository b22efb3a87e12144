import {useIsFocused} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {Picture} from '@/components/Picture';
import {WHITE} from '@/constants/palette';
import {useGoBack} from '@/hooks/useGoBack';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';
import {PrimeFailure} from '@/screens/prime/PrimeFailure';
import {BUTTON_SHADE, usePrimeTheme} from '@/screens/prime/usePrimeTheme';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {getPrimeChefDetailsAction} from '@/store/prime/primeRequests';
import {selectPrimeChefDetails, selectPrimeChefId} from '@/store/prime/primeSelectors';
import {ProductImageValidation, withoutStepUp} from '@/utils/pictures';
import {hp, normalize, wp} from '@/utils/sizing';

import {ChefRestaurants} from './ChefRestaurants';
import {ChefTitleHeader} from './ChefTitleHeader';
import {HERO, PrimeVerticalChefDetailsSkeleton} from './PrimeVerticalChefDetailsSkeleton';

type Props = {route: {params: CommonParams['PRIME_CHEF_DETAILS']}};

const SHEET_START = HERO.height - HERO.radius;
const stickyFrom = (hasHero: boolean) =>
  SHEET_START + (hasHero ? hp(100) / 2 + hp(8) : hp(16)) + hp(16);

function Chef() {
  const {top, bottom} = useSafeAreaInsets();
  const theme = usePrimeTheme();
  const {name = '', description = '', image} = useAppSelector(selectPrimeChefDetails) ?? {};
  const [isSticky, setSticky] = useState(false);
  const hero = withoutStepUp(ProductImageValidation(image));
  const ground = {backgroundColor: theme.container};
  return (
    <>
      {hero ? <Picture source={hero} priority="high" style={styles.hero} /> : null}
      <ScrollView
        onScroll={({nativeEvent}) =>
          setSticky(nativeEvent.contentOffset.y >= stickyFrom(Boolean(hero)))
        }
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}>
        <View style={[styles.sheet, ground, {paddingBottom: Math.max(bottom, hp(16))}]}>
          <View aria-hidden={isSticky} style={isSticky && styles.invisible}>
            <ChefTitleHeader name={name} />
          </View>
          <CustomText type="AEONIK_REGULAR" color={theme.text.primary} style={styles.story}>
            {description}
          </CustomText>
          <ChefRestaurants />
        </View>
      </ScrollView>
      {isSticky && (
        <View style={[styles.bar, ground, {paddingTop: top + hp(56)}]}>
          <ChefTitleHeader name={name} />
        </View>
      )}
    </>
  );
}

/** A chef's picture, story and restaurants. */
export default function PrimeVerticalChefDetails({route}: Props) {
  const {chef_id} = route.params;
  const text = useText();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const {top} = useSafeAreaInsets();
  const theme = usePrimeTheme();
  const {status, failure, retry} = useLoad(
    signal => dispatch(getPrimeChefDetailsAction({chef_id}, {signal})).unwrap(),
    chef_id,
  );
  // The store holds one chef, and the page of another may have been opened over this one.
  const isReplaced = useAppSelector(selectPrimeChefId) !== chef_id;
  const isDueAgain = useIsFocused() && isReplaced && status !== 'loading';
  useEffect(() => {
    if (isDueAgain) {
      retry();
    }
  }, [isDueAgain, retry]);

  return (
    <View style={[styles.page, {backgroundColor: theme.container}]}>
      <FocusedStatusBar barStyle="light-content" />
      {status === 'loading' || isReplaced ? (
        <PrimeVerticalChefDetailsSkeleton />
      ) : status === 'failed' ? (
        <View style={styles.failure}>
          <PrimeFailure message={failure} onRetry={retry} />
        </View>
      ) : (
        <Chef />
      )}
      <CircleButtonV2
        variant="prime"
        size="medium"
        blur
        iconName="close"
        iconColor={WHITE}
        accessibilityLabel={text('close')}
        onPress={goBack}
        style={[styles.close, {top: top + hp(8)}]}
      />
    </View>
  );
}

const roundTop = {borderTopStartRadius: HERO.radius, borderTopEndRadius: HERO.radius};
const atTop = {position: 'absolute', top: 0, start: 0, end: 0} as const;

const styles = StyleSheet.create({
  page: {...roundTop, flex: 1, overflow: 'hidden'},
  failure: {flex: 1, justifyContent: 'center', paddingHorizontal: wp(32)},
  hero: {...atTop, height: HERO.height},
  content: {flexGrow: 1, paddingTop: SHEET_START},
  sheet: {...roundTop, flexGrow: 1, gap: hp(24), paddingTop: hp(24)},
  invisible: {opacity: 0},
  story: {paddingHorizontal: wp(16), fontSize: normalize(16), lineHeight: normalize(24)},
  bar: {...atTop, paddingBottom: hp(12)},
  close: {...BUTTON_SHADE, position: 'absolute', end: wp(16)},
});
