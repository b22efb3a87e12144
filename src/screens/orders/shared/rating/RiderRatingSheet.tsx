import {type Ref, useImperativeHandle} from 'react';
import {StyleSheet, View} from 'react-native';

import {CloseButton} from '@/components/buttons/CloseButton';
import {CustomText} from '@/components/CustomText';
import {SectionCard} from '@/components/SectionCard';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {ThankYouPageImages} from '@/screens/orders/shared/ThankYouPageImages';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectReviewModal} from '@/store/orders/orderTrackSlice';
import {trackOrderAction} from '@/store/orders/trackRequests';
import {selectHomeRating} from '@/store/rating/homeRatingSlice';
import {dismissRating, pressDriverStar} from '@/store/rating/ratingSteps';
import {SCREEN_HEIGHT} from '@/utils/sizing';

import {BottomCard} from './BottomCard';
import {ratingSheetStyles} from './ratingSheetStyles';
import {storeReviewStars} from './requestInAppReview';
import {ReviewPopUp} from './ReviewPopUp';
import {StarView} from './StarView';

export type RiderRatingHandle = {closeRating: () => void};

type Props = {
  ref?: Ref<RiderRatingHandle>;
  /** An empty list hides the driver's picture. */
  orderAgainList?: readonly unknown[];
  /** Told at the end whether the store's review should be asked for. */
  showAppReview: (isWanted: boolean) => void;
};

/** The second step of a rating, the driver, and the thanks once both have been sent. */
export function RiderRatingSheet({ref, orderAgainList, showAppReview}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const picture = useAppSelector(state => state.splash.splashData.rider_rating_image);
  const isOnTracking = useAppSelector(selectReviewModal);
  const {vendorDetails, driverFeedback, platformRating, pickerRating, successMessage} =
    useAppSelector(selectHomeRating);

  function close() {
    haptic('impactLight');
    dispatch(dismissRating());
  }

  function closeRating() {
    if (isOnTracking && vendorDetails) {
      void dispatch(trackOrderAction({order_id: vendorDetails.order_id}));
    }
    close();
    AnalyticService.recordEvent('vendor_rating', null, {
      screenName: 'RiderRatingSheet',
      rating: platformRating,
    });
    showAppReview(platformRating >= (storeReviewStars() ?? Infinity));
  }
  useImperativeHandle(ref, () => ({closeRating}));

  if (successMessage) {
    return <Thanks message={successMessage} onClose={closeRating} />;
  }
  const hasStar = pickerRating > 0;
  return (
    <View>
      <CloseButton onPress={close} style={ratingSheetStyles.backButton} />
      <StarView
        image={orderAgainList?.length === 0 ? undefined : picture}
        imageSize={hasStar ? 68 : 160}
        title={text('how_was_your_delivery', 'How was your delivery ?')}
        subtitle={text('rate_your_driver', 'Rate your driver')}
        feedbacks={driverFeedback}
        ratingIndex={pickerRating - 1}
        handleOnStarPress={index => {
          haptic('impactLight');
          dispatch(pressDriverStar(index));
        }}
        style={!hasStar && styles.alone}
      />
      {hasStar && vendorDetails ? (
        <ReviewPopUp from_rider feedbacks={driverFeedback} ratingIndex={pickerRating - 1} />
      ) : (
        <BottomCard disabled />
      )}
    </View>
  );
}

function Thanks({message, onClose}: {message: string; onClose: () => void}) {
  const text = useText();
  return (
    <View style={styles.thanks}>
      <CloseButton onPress={onClose} style={ratingSheetStyles.backButton} />
      <SectionCard rowGap={12} style={styles.words}>
        <ThankYouPageImages.order_sucess_track width={70} height={70} />
        <CustomText type="H2" accessibilityRole="header" style={ratingSheetStyles.title}>
          {text('thank_you', 'Thank you')}
        </CustomText>
        <CustomText type="P2_MEDIUM" textAlign="center" color={colors.TextUnselected}>
          {message}
        </CustomText>
      </SectionCard>
      <BottomCard onPress={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  alone: {height: SCREEN_HEIGHT * 0.75},
  thanks: {height: SCREEN_HEIGHT * 0.9},
  words: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32},
});
