import {useState} from 'react';

import {useCustomModal, useModalizeAlert, usePopUpAlert, useSnackbar} from '@/components/feedback';
import {CancellationModal} from '@/components/feedback/CancellationModal';
import {type SnackbarVariant, snackbarVariants} from '@/components/feedback/snackbarVariants';
import Loader from '@/components/Loader';
import {useNotice} from '@/hooks/useNotice';
import {Opener} from '@/screens/devKit/Piece';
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
      <CancellationPiece />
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
    <Opener
      name="usePopUpAlert"
      controls={controls}
      opens={{'Open the alert': () => openAlert({...values, buttons})}}
    />
  );
}

function CancellationPiece() {
  const [isOpen, setOpen] = useState(false);
  const {values, controls} = useControls({
    isLoading: false,
    title: 'Cancel this booking?',
    description: 'You get the whole amount back until Friday.',
    submitText: 'Cancel it',
    closeText: 'Keep it',
  });
  const close = () => setOpen(false);
  return (
    <Opener
      name="CancellationModal"
      controls={controls}
      opens={{'Ask about the booking': () => setOpen(true)}}>
      <CancellationModal {...values} visible={isOpen} onSubmit={close} onClose={close} />
    </Opener>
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
  const button = {label: values.button, variant: 'grey' as const, onPress: () => work()};
  return (
    <Opener
      name="openSnackbar"
      controls={controls}
      opens={{'Open the snackbar': () => openSnackbar({...values, button})}}
    />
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
    <Opener
      name="openToast"
      controls={controls}
      opens={{
        'Open the toast': () =>
          openToast({...values, buttonLabel: 'Got it', onButtonPress: closeToast}),
      }}
    />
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
    <Opener
      name="useModalizeAlert"
      controls={controls}
      opens={{
        'Open the alert sheet': () =>
          openAlert({
            ...values,
            primaryButton: {label: 'Sign in', onPress: () => work().then(closeAlert)},
            secondaryButton: {label: 'Cancel', onPress: closeAlert},
          }),
      }}
    />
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
    <Opener
      name="showPublicAlertAction"
      controls={controls}
      opens={{
        'Show the public alert': () => dispatch(showPublicAlertAction({show: true, ...values})),
      }}
    />
  );
}

function NoticePiece() {
  const notice = useNotice();
  const {openContactSheet} = useCustomModal();
  return (
    <Opener
      name="useNotice, openContactSheet"
      opens={{
        'Show the notice': () => notice('Your address has been saved.'),
        'Open the contact sheet': () => openContactSheet(),
      }}
    />
  );
}

function LoaderPiece() {
  const [isLoading, setLoading] = useState(false);
  const {values, controls} = useControls({
    customMessage: 'Please wait while we are processing your request',
  });
  const load = () => {
    setLoading(true);
    setTimeout(() => setLoading(false), 8000);
  };
  return (
    <Opener name="Loader" controls={controls} opens={{'Load for 8 seconds': load}}>
      {isLoading && <Loader {...values} />}
    </Opener>
  );
}
