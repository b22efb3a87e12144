import {useId, useRef, useState} from 'react';

import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import type {Question} from '@/records/common';
import type {ErrandQuote} from '@/records/errand';
import {
  setPickAndDropDropOffAddress,
  setPickAndDropPickUpAddress,
  UpdateReadyToCheckoutPD,
} from '@/store/app/appSlice';
import {recordFlowStep} from '@/store/app/recordFlowStep';
import {selectMobileDigits} from '@/store/country/market';
import {
  validateDistanceForPickAndDropAction,
  verifyPickAndDropAction,
} from '@/store/errands/errandRequests';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';

import {
  checkFilled,
  distanceBody,
  fareDetails,
  isPlaced,
  isSameEnd,
  type ParcelForm,
  parcelRequest,
  pickAndDropStates,
} from './parcelForm';
import {useParcelEnds} from './useParcelEnds';

const SCREEN = {'Screen Name': 'Pick and drop'};
const EMPTY_QUESTION: Question = {title: '', description: '', confirmText: '', cancelText: ''};

/** The form of a parcel, from the two ends to a price and on to the checkout. */
export function usePickAndDrop() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const text = useText();
  const notice = useNotice();
  const go = useGo();
  const gate = useSignInGate();
  const {pickUp, dropOff, choose} = useParcelEnds();
  const isReady = useAppSelector(state => state.app.pickAndDrop.isReadyToCheckout);
  const mobileDigits = useAppSelector(selectMobileDigits);
  const form_id = useId();
  const [form, setForm] = useState<ParcelForm>(pickAndDropStates);
  const [start_validation, setStartValidation] = useState(false);
  const [quote, setQuote] = useState<ErrandQuote>();
  const [question, setQuestion] = useState<Question>();
  /** Counts what the customer changes, so that a late answer is known for one about something else. */
  const edits = useRef(0);
  const continuing = useSend();
  const checkingOut = useSend();

  const filled = checkFilled(form, {pickUp, dropOff});
  const isTooShort = (number: string) => number.length < mobileDigits;
  const fare = quote && isReady ? fareDetails(quote) : undefined;
  const alertFailure = (message: string) => notice(message, {isDismissible: true});

  /** False after it has told what is missing, and marked it. */
  function ensureComplete() {
    setStartValidation(true);
    if (!filled.pickup_address || !filled.drop_off_address) {
      notice(text('parcel_choose_both', 'Please choose both addresses.'));
      return false;
    }
    const areNumbersWhole = ![form.pickup_mobile_number, form.drop_off_mobile_number].some(
      isTooShort,
    );
    if (!areNumbersWhole) {
      notice(text('parcel_check_numbers', 'Please check the mobile numbers.'));
    }
    return areNumbersWhole;
  }

  async function ValidateDistanceForPickAndDrop() {
    if (!isPlaced(pickUp) || !isPlaced(dropOff)) {
      return;
    }
    const body = distanceBody(pickUp, dropOff);
    dispatch(recordFlowStep('pick_and_drop_continue_clicked', {...SCREEN, stage: 'details'}));
    await continuing.send({
      request: () => dispatch(validateDistanceForPickAndDropAction(body)).unwrap(),
      onDone: ({data}) => {
        const {app, auth} = readState();
        if (app.pickAndDrop.pickUp !== pickUp || app.pickAndDrop.dropOff !== dropOff) {
          return;
        }
        setQuote(data);
        dispatch(UpdateReadyToCheckoutPD(true));
        dispatch(
          recordFlowStep('pick_and_drop_fare_quoted', {
            ...SCREEN,
            stage: 'fare_quoted',
            delivery_charge: data.charge.total,
            sub_total: data.charge.sub_total,
            pickup_eta: data.etas?.pickup,
            drop_off_eta: data.etas?.dropoff,
            is_logged_in: auth.userData.id !== undefined,
            user_id: auth.userData.id,
          }),
        );
      },
      onFailed: message => {
        dispatch(
          recordFlowStep('pick_and_drop_fare_quote_failed', {
            ...SCREEN,
            stage: 'details',
            error_message: message || 'unknown_error',
          }),
        );
        alertFailure(message);
      },
    });
  }

  async function handleContinue() {
    haptic('impactLight');
    if (ensureComplete() && gate()) {
      await ValidateDistanceForPickAndDrop();
    }
  }

  async function verifyPickAndDrop(isConfirmed: boolean) {
    if (!isPlaced(pickUp) || !isPlaced(dropOff)) {
      return;
    }
    const request = parcelRequest(form, pickUp, dropOff);
    const {current: editsBefore} = edits;
    await checkingOut.send({
      request: () => dispatch(verifyPickAndDropAction(request)).unwrap(),
      onDone: ({data}) => {
        const now = readState().app.pickAndDrop;
        const isSameParcel =
          edits.current === editsBefore &&
          isSameEnd(now.pickUp, pickUp) &&
          isSameEnd(now.dropOff, dropOff);
        if (!isSameParcel) {
          setQuestion(undefined);
          return;
        }
        if (data.show_confirmation && !isConfirmed) {
          setQuestion(data.confirmation_popup ?? EMPTY_QUESTION);
          return;
        }
        setQuestion(undefined);
        go('Private', 'PlaceOrderServices', {
          passRespanceData: data,
          isPickUpAddress: true,
          form_id,
          verify_params: request,
          pickup_name: form.pickup_name,
          pickup_mobile_number: form.pickup_mobile_number,
          drop_off_name: form.drop_off_name,
          drop_off_mobile_number: form.drop_off_mobile_number,
        });
      },
      onFailed: message => {
        setQuestion(undefined);
        alertFailure(message);
      },
    });
  }

  async function handleCheckout() {
    haptic('impactLight');
    dispatch(
      setPickAndDropPickUpAddress(
        pickUp && {
          ...pickUp,
          pick_up_customer_name: form.pickup_name,
          pick_up_customer_mobile_number: form.pickup_mobile_number,
          pick_up_customer_address: pickUp.address,
        },
      ),
    );
    dispatch(
      setPickAndDropDropOffAddress(
        dropOff && {
          ...dropOff,
          drop_off_customer_name: form.drop_off_name,
          drop_off_customer_mobile_number: form.drop_off_mobile_number,
          drop_off_customer_address: dropOff.address,
        },
      ),
    );
    dispatch(
      recordFlowStep('pick_and_drop_checkout_clicked', {
        ...SCREEN,
        stage: 'fare_quoted',
        delivery_charge: fare?.delivery_charge,
        pickup_eta: fare?.pickup_time,
        drop_off_eta: fare?.drop_off_time,
        items_count: 1,
        has_comment: form.comment !== '',
      }),
    );
    if (ensureComplete()) {
      await verifyPickAndDrop(false);
    }
  }

  return {
    form,
    change: (fields: Partial<ParcelForm>) => {
      edits.current += 1;
      setForm(now => ({...now, ...fields}));
    },
    pickUp,
    dropOff,
    choose,
    filled,
    /** Marks what is wrong, once the customer has tried to go on. */
    isWrong: (number: string) => start_validation && isTooShort(number),
    showsMissing: start_validation,
    fare,
    handleContinue,
    isContinuing: continuing.isBusy,
    handleCheckout,
    isCheckingOut: checkingOut.isBusy,
    question,
    confirm: () => verifyPickAndDrop(true),
    dismiss: () => {
      edits.current += 1;
      setQuestion(undefined);
    },
  };
}
export type Parcel = ReturnType<typeof usePickAndDrop>;
