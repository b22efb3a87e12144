import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {FadeInUp} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectOrderPlacing,
  selectVerified,
  updateShowCouponAddedAlert,
} from '@/store/orderPlacing/orderPlacingSlice';

const SHOWN_MS = 3000;

/** What a verify reply has to say about its code, for a moment. */
export function CouponBanner() {
  const dispatch = useAppDispatch();
  const reply = useAppSelector(selectVerified);
  const {show, message} = useAppSelector(state => selectOrderPlacing(state).showCouponAddedAlert);

  useEffect(() => {
    if (!reply?.popup_message) {
      return;
    }
    dispatch(updateShowCouponAddedAlert({message: reply.popup_message, show: true}));
    const hide = () => dispatch(updateShowCouponAddedAlert({message: '', show: false}));
    const timer = setTimeout(hide, SHOWN_MS);
    return () => {
      clearTimeout(timer);
      hide();
    };
  }, [dispatch, reply]);

  return (
    show && (
      <Animated.View role="alert" entering={FadeInUp} style={styles.banner}>
        <CustomText type="P2_BOLD" color={colors.white} textAlign="center">
          {message}
        </CustomText>
      </Animated.View>
    )
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 100,
    alignSelf: 'center',
    width: '66.7%',
    padding: 14,
    borderRadius: 16,
    backgroundColor: colors.green,
    boxShadow: '0 4px 12px rgba(41, 48, 65, 0.2)',
    pointerEvents: 'none',
  },
});
