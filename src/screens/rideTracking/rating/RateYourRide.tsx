import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {useCustomModal, useSnackbar} from '@/components/feedback';
import {FormInputs} from '@/components/form/FormInputs';
import {colors} from '@/constants/palette';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {isSameId} from '@/records/shape';
import {DriverPhoto} from '@/screens/rideTracking/cards/DriverPhoto';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {rateTripAction} from '@/store/rideTracking/rideTrackingRequests';
import {
  selectFeedbackForm,
  selectRideTracking,
  selectTrip,
  setFeedbackForm,
  setIsRated,
} from '@/store/rideTracking/rideTrackingSlice';
import {wp} from '@/utils/sizing';

import {Feedback} from './Feedback';
import {tagsFor} from './ratingTags';

/** Stars, a word and a comment for the driver of the trip. */
export function RateYourRide({showSuccessMessage}: {showSuccessMessage?: () => void}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {closeModal} = useCustomModal();
  const {openSnackbar} = useSnackbar();
  const {send, isBusy} = useSend();
  const trip = useAppSelector(selectTrip);
  const {rating, feedback, customerComment} = useAppSelector(selectFeedbackForm);
  const driver = trip?.driver;
  const name = driver?.displayName || driver?.name;
  const hasStars = trip?.ratingStars?.isEnabled;

  const submit = () => {
    const trip_id = trip?.trip.id ?? '';
    // Other stars have other words: nobody sends one that they no longer see.
    const isShown = tagsFor(rating, trip?.ratingTags?.tags).some(({id}) => id === feedback);
    const given = {
      customer_rating: rating,
      trip_id,
      rating_tag_id: isShown ? feedback : '',
      customer_comment: customerComment,
    };
    AnalyticService.recordEvent('go_rate_trip', null, {...given, screen_name: 'ride_summary'});
    return send({
      request: () => dispatch(rateTripAction({...given, tip_amount: null})).unwrap(),
      keep() {
        // The customer may look at another trip by now, with stars of its own.
        if (isSameId(selectRideTracking(readState()).tripId, trip_id)) {
          dispatch(setIsRated(rating));
        }
      },
      onDone: () => {
        closeModal();
        showSuccessMessage?.();
      },
      onFailed: message =>
        openSnackbar({
          title: text('feedback', 'Feedback'),
          message,
          variant: 'error',
          // At the bottom it would lie over "Submit".
          position: 'top',
          button: {label: text('ok', 'Ok'), variant: 'grey'},
        }),
    });
  };
  return (
    <View style={styles.form}>
      <CircleButtonV2
        iconName="ri-close-fill"
        iconSize={20}
        accessibilityLabel={text('close', 'Close')}
        onPress={closeModal}
      />
      <View style={styles.head}>
        {driver?.imageUrl ? <DriverPhoto source={driver.imageUrl} size={wp(64)} /> : null}
        <CustomText
          type="H3"
          textAlign="center"
          color={colors.TextSelected}
          accessibilityRole="header">
          {text('rate_your_ride', 'How was your ride')}
        </CustomText>
        {name ? (
          <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
            {name}
          </CustomText>
        ) : null}
        {hasStars ? (
          <FormInputs.Rating
            value={rating}
            gap={16}
            variant="yellow"
            setValue={value => dispatch(setFeedbackForm({name: 'rating', value}))}
          />
        ) : null}
      </View>
      <CustomText type="P1_MEDIUM" color={colors.TextSelected}>
        {text('write_your_feedback', 'Write your feedback')}
      </CustomText>
      <FormInputs.Input
        value={customerComment}
        onChangeText={value => dispatch(setFeedbackForm({name: 'customerComment', value}))}
        placeholder={text('comment_label', 'Any additional comment')}
        accessibilityLabel={text('write_your_feedback', 'Write your feedback')}
      />
      <Feedback />
      <ButtonV2
        size="medium"
        isLoading={isBusy}
        disabled={hasStars && rating === 0}
        onPress={() => void submit()}>
        {text('submit', 'Submit')}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({
  form: {gap: 16},
  head: {alignItems: 'center', gap: 8, marginTop: -wp(24)},
});
