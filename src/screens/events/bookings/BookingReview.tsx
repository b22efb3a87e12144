import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {useSnackbar} from '@/components/feedback';
import {MultilineInput} from '@/components/form/MultilineInput';
import {Picture} from '@/components/Picture';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {EventTickets} from '@/records/event';
import type {Id} from '@/records/shape';
import {RatingStars} from '@/screens/orders/shared/rating/RatingStars';
import AnalyticService from '@/services/analytics/AnalyticService';
import {eventBookingReviewAction} from '@/store/events/eventRequests';
import {selectEventState, setReviewEventModal} from '@/store/events/eventSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

type Props = {booking: EventTickets; onReload: () => void};

/** Asks how it was. A star opens the sheet that takes the words for it. */
export function BookingReview({booking: {event}, onReload}: Props) {
  const text = useText();
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const {openSnackbar} = useSnackbar();
  const {send, isBusy} = useSend();
  const isOpen = useAppSelector(state => selectEventState(state).reviewModal);
  const [ratingIndex, setRatingIndex] = useState(-1);
  const [comment, setComment] = useState('');
  const [isAccepted, setAccepted] = useState(false);
  const {id: booking_id} = event;
  if (isAccepted || booking_id === undefined) {
    return null;
  }

  function handleSubmitReview(booking_id: Id) {
    const review = {booking_id, rating: ratingIndex + 1, comment};
    AnalyticService.recordEvent('ticket_event_review_submitted', null, {
      'Screen Name': 'Event Booking',
      ticket_event_booking_id: booking_id,
      ticket_event_rating: review.rating,
      ticket_event_comment: comment,
    });
    dispatch(setReviewEventModal(false));
    const fail = (message = '') => notice(message, {title: text('error', 'Error')});
    void send({
      request: () => dispatch(eventBookingReviewAction(review)).unwrap(),
      onFailed: fail,
      onDone({message, data}) {
        if (data?.success) {
          setAccepted(true);
          notice(data.message ?? '', {title: text('success', 'Success')});
        } else if (message) {
          openSnackbar({
            message,
            variant: data?.success === false ? 'error' : 'success',
            position: 'top',
            duration: 3000,
            button: {label: text('OK', 'Ok'), variant: 'grey'},
          });
          onReload();
        } else {
          fail(data?.message);
        }
      },
    });
  }

  const stars = (
    <RatingStars
      selectedValue={ratingIndex + 1}
      onPress={index => {
        setRatingIndex(index);
        dispatch(setReviewEventModal(true));
      }}
    />
  );
  return (
    <>
      <Card>
        <Picture source={event.logo} style={styles.logo} />
        <CustomText type="H2" textAlign="center">
          {text('how_was_your_order', 'How was your order?')}
        </CustomText>
        <CustomText type="P3_MEDIUM" textAlign="center" color={colors.TextUnselected}>
          {event.title}
        </CustomText>
        {stars}
      </Card>
      <Sheet
        isOpen={isOpen}
        title={text('how_was_your_order', 'How was your order?')}
        subtitle={event.title}
        onClose={() => dispatch(setReviewEventModal(false))}>
        <SheetBody>
          {stars}
          <MultilineInput
            value={comment}
            onChangeText={setComment}
            placeholder={text('event_review_comment', 'Tell us about it')}
            aria-label={text('event_review_comment', 'Tell us about it')}
          />
          <ButtonV2 size="medium" isLoading={isBusy} onPress={() => handleSubmitReview(booking_id)}>
            {text('submit', 'Submit')}
          </ButtonV2>
        </SheetBody>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  logo: {
    alignSelf: 'center',
    width: 68,
    height: 68,
    borderRadius: 15,
    backgroundColor: colors.border,
  },
});
