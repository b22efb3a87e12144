import {StyleSheet, View} from 'react-native';
import Animated, {
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {PageTitle} from '@/components/headers/PageTitle';
import {Page} from '@/components/Page';
import {colors} from '@/constants/palette';
import {useGo} from '@/hooks/useGo';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  getOnTimeAssuranceAction,
  selectOnTimeAssurance,
} from '@/store/onTimeAssurance/onTimeAssuranceSlice';
import {wp} from '@/utils/sizing';

import {HowItWorks, OnTimeInfo, OntimeTnC, WhereItWorks} from './OnTimeCards';
import {OnTimeHeader, OnTimeHeaderCollapsed} from './OnTimeHeader';

/** Explains the on-time assurance in the server's words; those of the last visit show meanwhile. */
export default function OnTimeLandingPage() {
  const text = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const {bottom} = useSafeAreaInsets();
  const page = useAppSelector(state => selectOnTimeAssurance(state).onTimeAssuranceData);
  const load = useLoad(signal => dispatch(getOnTimeAssuranceAction(undefined, {signal})).unwrap());
  const title = text('On_time_assurance', 'On-time assurance');

  const y = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({contentOffset}) => y.set(contentOffset.y));
  const navHeaderOpacity = useDerivedValue(() => interpolate(y.get(), [80, 120], [0, 1], 'clamp'));
  const leaving = useAnimatedStyle(() => ({
    opacity: interpolate(y.get(), [0, 100], [1, 0], 'clamp'),
    transform: [{translateY: interpolate(y.get(), [0, 100], [0, -50], 'clamp')}],
  }));

  if (!page && load.status !== 'ready') {
    return (
      <Page title={title} load={load}>
        {null}
      </Page>
    );
  }
  return (
    <View style={[styles.page, {paddingBottom: bottom}]}>
      <PageTitle title={title} />
      <OnTimeHeaderCollapsed navHeaderOpacity={navHeaderOpacity} title={title} />
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}>
        <Animated.View style={leaving}>
          <OnTimeHeader headerImage={page?.headerImage} />
        </Animated.View>
        <View style={styles.sheet}>
          <OnTimeInfo info={page?.info} />
          <HowItWorks how_it_works={page?.how_it_works} />
          <WhereItWorks where_it_works={page?.where_it_works} />
          <OntimeTnC
            terms_and_conditions={page?.terms_and_conditions}
            onTermsPress={() => go('Settings', 'TermsAndConditions')}
          />
        </View>
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  sheet: {
    gap: wp(12),
    marginTop: -wp(24),
    paddingBottom: wp(12),
    borderTopStartRadius: wp(24),
    borderTopEndRadius: wp(24),
    backgroundColor: colors.background,
  },
});
