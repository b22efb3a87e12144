import {useIsFocused, useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {useCustomModal} from '@/components/feedback';
import {TripStatus} from '@/constants/trip';
import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {readMoney} from '@/i18n/money';
import type {Trip} from '@/records/ride';
import AnalyticService from '@/services/analytics/AnalyticService';

import {NoDriverFound} from './NoDriverFound';
import {PaymentRemainder} from './PaymentRemainder';
import {useBookAgain} from './useBookAgain';

/**
 * What the customer has to know at once: that nobody comes, or that cash is due. Each change of status
 * closes whatever sheet is open, and so does leaving the page.
 */
export function useTripSheets(trip: Trip | undefined) {
  const text = useText();
  const goBack = useGoBack();
  const bookAgain = useBookAgain();
  const isFocused = useIsFocused();
  const {params} = useRoute();
  const {openModal, closeModal} = useCustomModal();
  const status = trip?.trip.status;
  const due = status === TripStatus.ARRIVED_AT_DROP_OFF ? trip?.dueAmount : undefined;

  const lookAgain = () => {
    haptic('impactLight');
    closeModal();
    bookAgain(trip?.ride);
    AnalyticService.recordEvent('go_driver_not_found', null, {
      userRetry: true,
      screen_name: 'ride_tracking',
    });
  };
  const leave = () => {
    haptic('impactLight');
    closeModal();
    goBack();
  };

  const openSheet = useEffectEvent(() => {
    if (status === TripStatus.DRIVER_NOT_FOUND) {
      openModal({
        children: <NoDriverFound {...trip?.driverNotFound} />,
        fullFlow: true,
        nonDismissible: true,
        primaryButton: {
          label: text('look_again', 'Look again'),
          size: 'medium',
          icon: 'ri-restart-line',
          onPress: lookAgain,
        },
        secondaryButton: {
          label: text('return', '') || 'Return',
          size: 'medium',
          variant: 'secondary',
          onPress: leave,
        },
      });
    } else if (due?.value && readMoney(due.value) !== 0) {
      openModal({
        // Only the title's cross closes it.
        title: due.ui?.title || text('trip_cash_due', 'Payment'),
        children: (
          <PaymentRemainder
            title={due.ui?.subTitle}
            amount={due.value}
            desc={due.ui?.description}
          />
        ),
        fullFlow: true,
        nonDismissible: true,
      });
    }
  });
  const dueTexts = due && JSON.stringify([due.value, due.ui]);
  // To the customer both are one search for a driver, which may be cancelled all the while.
  const stage = status === TripStatus.REQUESTED ? TripStatus.CREATED : status;
  useEffect(() => {
    if (!isFocused) {
      return undefined;
    }
    openSheet();
    return closeModal;
    // A notice of this ride closes the sheet, and gives the page new parameters.
  }, [isFocused, stage, dueTexts, params, closeModal]);
}
