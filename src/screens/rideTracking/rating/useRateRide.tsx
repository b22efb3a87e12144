import {useCustomModal, useModalizeAlert} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {useAppDispatch} from '@/store/hooks';
import {setFeedbackForm} from '@/store/rideTracking/rideTrackingSlice';

import {RateYourRide} from './RateYourRide';

/** Opens the rating of the trip with the star that was tapped, and thanks for it afterwards. */
export function useRateRide() {
  const text = useText();
  const dispatch = useAppDispatch();
  const {openModal} = useCustomModal();
  const {openAlert, closeAlert} = useModalizeAlert();

  const showSuccessMessage = () =>
    openAlert({
      variant: 'success',
      subtitle: text('rated_successfully', 'Rated successfully'),
      message: text('feedback_submitted_successfully', 'Thank you for your feedback'),
      nonDismissible: true,
      primaryButton: {label: text('close', 'Close'), onPress: closeAlert},
    });
  return (stars: number) => {
    haptic('impactLight');
    dispatch(setFeedbackForm({name: 'rating', value: stars}));
    openModal({children: <RateYourRide showSuccessMessage={showSuccessMessage} />});
  };
}
