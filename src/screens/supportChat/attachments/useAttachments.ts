import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {useSnackbar} from '@/components/feedback';
import type {LocalFile} from '@/device/files/types';
import {askPermission, pickMedia} from '@/device/photo';
import type {PickOptions} from '@/device/photo/types';
import {showSystemAlert} from '@/device/systemAlert';
import {useText} from '@/hooks/useText';
import {idsOf, isBrought} from '@/screens/supportChat/session/brought';
import type {KeyedItem} from '@/screens/supportChat/session/feed';
import {defaultErrorText, isCancelled} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {sendFile, sendVideo} from '@/store/supportChat/supportChatRequests';

export type Attachment = {file: LocalFile; isVideo: boolean};

const MEGABYTE = 1_048_576;
/** Phones keep photos larger than customer care takes them, and an iPhone's in a kind that few computers show. */
const AS_SENT = {quality: 0.7, maxPixels: 9_000_000, asJpeg: true} as const;

/** From the attachment sheet through the camera and the review to the upload. */
export function useAttachments(session_id: string, items: KeyedItem[], checkFeed: () => void) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const readState = useReadState();
  const text = useText();
  const {openSnackbar} = useSnackbar();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [reviewed, setReviewed] = useState<Attachment>();
  const [uploading, setUploading] = useState<Attachment>();
  /** What opens once the sheet has left the screen. */
  const chosen = useRef<PickOptions>(undefined);
  const latest = useRef(items);
  /** The upload under review whose answer was lost, with what the chat held before it. */
  const returned = useRef<{attachment: Attachment; known: string[]}>(undefined);

  const settle = useEffectEvent(() => {
    latest.current = items;
    if (returned.current && isBrought(items, returned.current.known)) {
      const {attachment} = returned.current;
      returned.current = undefined;
      setReviewed(held => (held === attachment ? undefined : held));
    }
  });
  useEffect(() => settle(), [items]);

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
    // The review lies above all pages, so it waits until the chat is in front.
    reviewed: isFocused ? reviewed : undefined,
    uploading,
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
        pickMedia({...AS_SENT, ...options}).then(
          file => file && review(file, options.kind === 'video'),
          (error: unknown) => {
            console.log('Camera Error: ', replyText(error, ''));
            if (options.kind !== 'video') {
              // An old phone may not know its kind, or lack the memory to draw it anew.
              tellFailure(false, '');
            }
          },
        );
      }
    },
    closeReview: () => setReviewed(undefined),
    // Not through `useSend`, which keeps quiet while a page, such as a video, covers the chat.
    share: (attachment: Attachment) => {
      const {file, isVideo} = attachment;
      const known = idsOf(items);
      returned.current = undefined;
      setReviewed(undefined);
      setUploading(attachment);
      const upload = {session_id, file};
      (isVideo ? dispatch(sendVideo(upload)) : dispatch(sendFile(upload)))
        .unwrap()
        .then(checkFeed)
        .catch((error: unknown) => {
          if (!isCancelled(error) && !isBrought(latest.current, known)) {
            // What the camera took is in no gallery: the review keeps it for another try.
            setReviewed(attachment);
            returned.current = {attachment, known};
            tellFailure(isVideo, replyText(error, defaultErrorText()));
          }
        })
        .finally(() => setUploading(undefined));
    },
  };
}
