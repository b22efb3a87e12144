import {useRef, useState} from 'react';

import {useSnackbar} from '@/components/feedback';
import type {LocalFile} from '@/device/files/types';
import {askPermission, pickMedia} from '@/device/photo';
import type {PickOptions} from '@/device/photo/types';
import {showSystemAlert} from '@/device/systemAlert';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {replyText} from '@/services/api/replyText';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {sendFile, sendVideo} from '@/store/supportChat/supportChatRequests';

export type Attachment = {file: LocalFile; isVideo: boolean};

const MEGABYTE = 1_048_576;

/** From the attachment sheet through the camera and the review to the upload. */
export function useAttachments(session_id: string) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const text = useText();
  const {openSnackbar} = useSnackbar();
  const {send, isBusy} = useSend();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [reviewed, setReviewed] = useState<Attachment>();
  const [sent, setSent] = useState<Attachment>();
  /** What opens once the sheet has left the screen. */
  const chosen = useRef<PickOptions>(undefined);

  const requestCameraPermission = () =>
    askPermission('camera', {
      title: text('camera_permission_title', 'Camera Permission'),
      message: text(
        'camera_permission_message',
        'This app needs access to your camera to take photos.',
      ),
      buttonNeutral: text('ask_later', 'Ask Me Later'),
      buttonNegative: text('cancel', 'Cancel'),
      buttonPositive: text('OK', 'OK'),
    }).then(
      answer => answer === 'granted',
      () => false,
    );

  function review(file: LocalFile, isVideo: boolean) {
    const {support_chat_file_size_limit, support_chat_video_size_limit} =
      readState().splash.splashData;
    const limit = isVideo ? support_chat_video_size_limit : support_chat_file_size_limit;
    if (file.size / MEGABYTE <= (limit ?? Infinity)) {
      setReviewed({file, isVideo});
    } else if (isVideo) {
      showSystemAlert({
        title: text('big_video_alert_title', 'File too big'),
        message: text('big_video_alert_msg', 'Oops! Your video is too big. Maximum size is 50 MB.'),
      });
    } else {
      showSystemAlert({
        title: text('big_file_alert_title', 'File too big'),
        message: text('big_file_alert_msg', 'Oops! Your image is too big. Maximum size is 5 MB.'),
      });
    }
  }

  function tellFailure(isVideo: boolean, message: string) {
    if (isVideo) {
      showSystemAlert({title: text('title_for_200'), message, buttons: [{text: text('OK', 'OK')}]});
    } else {
      openSnackbar({
        variant: 'error',
        position: 'top',
        message: text('support_chat_photo_not_sent', 'Your photo was not sent. Please try again.'),
      });
    }
  }

  return {
    isSheetOpen,
    setSheetOpen,
    reviewed,
    uploading: isBusy ? sent : undefined,
    async choose(options: PickOptions) {
      if (options.source === 'library' || (await requestCameraPermission())) {
        chosen.current = options;
        setSheetOpen(false);
      }
    },
    openPicker: () => {
      const options = chosen.current;
      chosen.current = undefined;
      if (options) {
        pickMedia(options).then(
          file => file && review(file, options.kind === 'video'),
          (error: unknown) => console.log('Camera Error: ', replyText(error, '')),
        );
      }
    },
    closeReview: () => setReviewed(undefined),
    share: (attachment: Attachment) => {
      const {file, isVideo} = attachment;
      setReviewed(undefined);
      setSent(attachment);
      void send({
        request: () =>
          isVideo
            ? dispatch(sendVideo({session_id, file})).unwrap()
            : dispatch(sendFile({session_id, file})).unwrap(),
        onFailed: message => {
          // What the camera took is in no gallery: the review keeps it for another try.
          setReviewed(attachment);
          tellFailure(isVideo, message);
        },
      });
    },
  };
}
