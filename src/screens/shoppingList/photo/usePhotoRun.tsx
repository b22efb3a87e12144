import {useRef, useState} from 'react';

import {useCustomModal, useSnackbar} from '@/components/feedback';
import {readBase64} from '@/device/files';
import type {LocalFile} from '@/device/files/types';
import {pickMedia} from '@/device/photo';
import {useReqPermission} from '@/hooks/useReqPermission';
import {useText} from '@/hooks/useText';
import {isCancelled} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {reportIfOwnFault} from '@/services/reportError';

import {AlertContent, type PhotoSource} from './AlertContent';

const PICK = {kind: 'photo', quality: 0.7, maxSide: 1000} as const;
const MAX_BYTES = 2_097_152;

type Run<Result> = {
  /** Without it the customer is asked. */
  source?: PhotoSource;
  /** Gets the photo as base64 text. */
  send: (image: string, file: LocalFile) => Promise<Result>;
  /** Besides the toast that tells of it. */
  onFailed?: (message: string) => void;
  onEnd?: () => void;
};

/** The way of one photo from its source to the back end, one at a time. */
export function usePhotoRun() {
  const text = useText();
  const {openToast} = useSnackbar();
  const {openModal, closeModal} = useCustomModal();
  const {requestCameraPermission, requestPhotoLibraryPermission} = useReqPermission();
  const [isProcessing, setProcessing] = useState(false);
  const isBusy = useRef(false);

  /** Answers once the sheet has gone: iOS shows no picker over one that is leaving. */
  const askSource = () =>
    new Promise<PhotoSource | undefined>(resolve => {
      let chosen: PhotoSource | undefined;
      const choose = (source: PhotoSource) => {
        chosen = source;
        closeModal();
      };
      openModal({children: <AlertContent onChoose={choose} />, onClosed: () => resolve(chosen)});
    });

  async function pickAndSend<Result>(source: PhotoSource, send: Run<Result>['send']) {
    const request = source === 'camera' ? requestCameraPermission : requestPhotoLibraryPermission;
    const file = (await request()) && (await pickMedia({...PICK, source}));
    if (!file) {
      return undefined;
    }
    setProcessing(true);
    if (file.size > MAX_BYTES) {
      openToast({type: 'neutral', title: text('image_too_large', 'Image is too large')});
      return undefined;
    }
    return send(await readBase64(file.uri), file);
  }

  /** Never rejects; ends with nothing when the customer gives up or something fails. */
  async function run<Result>({source: given, send, onFailed, onEnd}: Run<Result>) {
    if (isBusy.current) {
      return undefined;
    }
    const source = given ?? (await askSource());
    isBusy.current = true;
    const result =
      source &&
      (await pickAndSend(source, send).catch((error: unknown) => {
        reportIfOwnFault('Reading a photo', error);
        if (!isCancelled(error)) {
          const title = replyText(error, text('something_went_wrong', 'Something went wrong'));
          onFailed?.(title);
          openToast({type: 'negative', title});
        }
        return undefined;
      }));
    isBusy.current = false;
    setProcessing(false);
    onEnd?.();
    return result;
  }

  return {run, isProcessing};
}
