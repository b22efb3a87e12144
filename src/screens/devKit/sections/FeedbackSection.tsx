import {useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {useCustomModal, useModalizeAlert, usePopUpAlert, useSnackbar} from '@/components/feedback';
import {type SnackbarVariant, snackbarVariants} from '@/components/feedback/snackbarVariants';
import Loader from '@/components/Loader';
import {useNotice} from '@/hooks/useNotice';
import {Piece} from '@/screens/devKit/Piece';
import {oneOf, useControls} from '@/screens/devKit/useControls';
import {showPublicAlertAction} from '@/store/app/appSlice';
import {useAppDispatch} from '@/store/hooks';

/** As long as a request may take. */
const work = (fails = false) =>
  new Promise<void>((resolve, reject) =>
    setTimeout(() => (fails ? reject(new Error('The action failed')) : resolve()), 1500),
  );

export function FeedbackSection() {
  return (
    <>
      <AlertPiece />
      <SnackbarPiece />
      <ToastPiece />
      <AlertSheetPiece />
      <PublicAlertPiece />
      <NoticePiece />
      <LoaderPiece />
    </>
  );
}

function AlertPiece() {
  const {openAlert, closeAlert} = usePopUpAlert();
  const {values, controls} = useControls({
    nonDismissible: false,
    'action fails': false,
    footerType: oneOf('horizontal', 'vertical'),
    title: 'Clear Cart',
    message: 'Your cart holds items from another store. Do you want to clear it?',
  });
  const buttons = [
    {label: 'Cancel', variant: 'secondary' as const, onPress: closeAlert},
    {
      label: 'Clear',
      withLoading: true,
      onPress: () => work(values['action fails']).then(closeAlert),
    },
  ];
  return (
    <Piece name="usePopUpAlert" controls={controls}>
      <ButtonV2 size="medium" onPress={() => openAlert({...values, buttons})}>
        Open the alert
      </ButtonV2>
    </Piece>
  );
}

function SnackbarPiece() {
  const {openSnackbar} = useSnackbar();
  const {values, controls} = useControls({
    variant: oneOf(...(Object.keys(snackbarVariants) as SnackbarVariant[])),
    position: oneOf('bottom', 'top'),
    icon: oneOf('', 'ri-heart-3-fill'),
    title: 'Payment Successful',
    message: 'Your order is on its way to the kitchen',
    button: 'View',
  });
  return (
    <Piece name="openSnackbar" controls={controls}>
      <ButtonV2
        size="medium"
        onPress={() =>
          openSnackbar({
            ...values,
            button: {label: values.button, variant: 'grey', onPress: () => work()},
          })
        }>
        Open the snackbar
      </ButtonV2>
    </Piece>
  );
}

function ToastPiece() {
  const {openToast, closeToast} = useSnackbar();
  const {values, controls} = useControls({
    showButton: true,
    type: oneOf('neutral', 'positive', 'negative'),
    position: oneOf('top', 'bottom'),
    title: 'Limit reached',
    caption: 'You can add up to 5 photos',
  });
  return (
    <Piece name="openToast" controls={controls}>
      <ButtonV2
        size="medium"
        onPress={() => openToast({...values, buttonLabel: 'Got it', onButtonPress: closeToast})}>
        Open the toast
      </ButtonV2>
    </Piece>
  );
}

function AlertSheetPiece() {
  const {openAlert, closeAlert} = useModalizeAlert();
  const {values, controls} = useControls({
    nonDismissible: false,
    variant: oneOf('warning', 'success', 'error', 'none'),
    title: 'Login Required',
    subtitle: 'Sign in to go on',
    message: 'We keep your **favourites** and addresses in your account',
  });
  return (
    <Piece name="useModalizeAlert" controls={controls}>
      <ButtonV2
        size="medium"
        onPress={() =>
          openAlert({
            ...values,
            primaryButton: {label: 'Sign in', onPress: () => work().then(closeAlert)},
            secondaryButton: {label: 'Cancel', onPress: closeAlert},
          })
        }>
        Open the alert sheet
      </ButtonV2>
    </Piece>
  );
}

function PublicAlertPiece() {
  const dispatch = useAppDispatch();
  const {values, controls} = useControls({
    bottom_spacing: false,
    popup_text: 'Express delivery has been applied',
    primary: 'Undo',
  });
  return (
    <Piece name="showPublicAlertAction" controls={controls}>
      <ButtonV2
        size="medium"
        onPress={() => dispatch(showPublicAlertAction({show: true, ...values}))}>
        Show the public alert
      </ButtonV2>
    </Piece>
  );
}

function NoticePiece() {
  const notice = useNotice();
  const {openContactSheet} = useCustomModal();
  return (
    <Piece name="useNotice, openContactSheet">
      <ButtonV2 size="medium" onPress={() => notice('Your address has been saved.')}>
        Show the notice
      </ButtonV2>
      <ButtonV2 size="medium" variant="secondary" onPress={() => openContactSheet()}>
        Open the contact sheet
      </ButtonV2>
    </Piece>
  );
}

function LoaderPiece() {
  const [isLoading, setLoading] = useState(false);
  const {values, controls} = useControls({
    customMessage: 'Please wait while we are processing your request',
  });
  const load = async () => {
    setLoading(true);
    await new Promise(resolve => setTimeout(resolve, 8000));
    setLoading(false);
  };
  return (
    <Piece name="Loader" controls={controls}>
      <ButtonV2 size="medium" onPress={load}>
        Load for 8 seconds
      </ButtonV2>
      {isLoading && <Loader {...values} />}
    </Piece>
  );
}
