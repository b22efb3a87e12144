import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import Animated, {
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {LoadFailure} from '@/components/LoadStates';
import {PageFooter} from '@/components/PageFooter';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {useGoBack} from '@/hooks/useGoBack';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {PageBones} from '@/screens/pro/parts/PageBones';
import {wordsOr} from '@/services/api/errors';
import {usePageVendor} from '@/shop/useVendorOf';
import {selectProType} from '@/store/auth/authSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {movaroCashBackAction} from '@/store/proSubscription/proSubscriptionRequests';
import {selectCashBackDetails} from '@/store/proSubscription/proSubscriptionSelectors';

import {CashbackContent} from './CashbackContent';

const HEADER_FADE = [50, 120];
const LANDING_AFTER_MS = 100;

/** What a vendor gives back to members. */
export default function CashbackModal() {
  const text = useText();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const handleClose = useGoBack();
  const top = useSafeAreaInsets().top + 12;
  const vendor_id = usePageVendor().id;
  const isMember = Boolean(useAppSelector(selectProType));
  const {status, failure, retry} = useLoad(
    signal => dispatch(movaroCashBackAction({vendor_id}, {signal})).unwrap(),
    vendor_id,
  );
  const held = useAppSelector(selectCashBackDetails);
  // Until then the store holds another vendor's.
  const cashback = status === 'ready' ? held : null;

  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({contentOffset}) => offset.set(contentOffset.y));
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), HEADER_FADE, [0, 1], 'clamp'),
  }));

  function leave() {
    handleClose();
    if (!isMember) {
      setTimeout(() => navigation.navigate('MOVARO_PRO', {screen: 'MOVARO_PRO'}), LANDING_AFTER_MS);
    }
  }

  return (
    <View style={styles.page}>
      {/* The clock stands on the black strip above this sheet. */}
      <FocusedStatusBar barStyle="light-content" />
      {status === 'failed' ? (
        <LoadFailure
          message={wordsOr(failure, text('something_went_wrong', 'Something went wrong!'))}
          onRetry={retry}
        />
      ) : (
        <Animated.ScrollView onScroll={onScroll} scrollEventThrottle={16}>
          {cashback ? <CashbackContent cashback={cashback} /> : <PageBones />}
        </Animated.ScrollView>
      )}
      <Animated.View aria-hidden style={[styles.header, {paddingTop: top}, fading]}>
        <CustomText type="P1_SB" line={1} textAlign="center" style={styles.title}>
          {cashback?.title}
        </CustomText>
      </Animated.View>
      <View style={[styles.close, {top}]}>
        <CircleButtonV2
          shadow
          variant="default"
          iconName="close-line"
          accessibilityLabel={text('close', 'Close')}
          onPress={handleClose}
        />
      </View>
      <PageFooter>
        <ButtonV2 variant="pro" size="medium" onPress={leave}>
          {isMember ? text('no_data_btn_fav_list_login') : text('join_pro', 'Join Pro')}
        </ButtonV2>
      </PageFooter>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  header: {
    position: 'absolute',
    start: 0,
    end: 0,
    paddingBottom: 12,
    paddingHorizontal: 64,
    backgroundColor: colors.white,
    ...shadows.floating,
    pointerEvents: 'none',
  },
  title: {marginVertical: 10},
  close: {position: 'absolute', start: 16},
});
