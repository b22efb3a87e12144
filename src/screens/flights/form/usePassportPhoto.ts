import {useRef, useState} from 'react';

import {readBase64} from '@/device/files';
import {pickMedia} from '@/device/photo';
import type {PickOptions} from '@/device/photo/types';
import {useNotice} from '@/hooks/useNotice';
import {useReqPermission} from '@/hooks/useReqPermission';
import {useText} from '@/hooks/useText';
import {reportIfOwnFault} from '@/services/reportError';

/** Sharp enough to read the passport's small print, and a few hundred kilobytes. */
const PICK = {kind: 'photo', quality: 0.7, maxSide: 1200, asJpeg: true} as const;

/** From the question where the photo comes from to its content. */
export function usePassportPhoto(onPicked: (image: string) => void) {
  const text = useText();
  const notice = useNotice();
  const {requestCameraPermission} = useReqPermission();
  const [isAsking, setAsking] = useState(false);
  const chosen = useRef<PickOptions['source']>(undefined);

  async function pick(source: PickOptions['source']) {
    const isAllowed = source === 'library' || (await requestCameraPermission());
    const file = isAllowed && (await pickMedia({...PICK, source}));
    if (file) {
      onPicked(await readBase64(file.uri));
    }
  }

  return {
    isAsking,
    ask: () => {
      chosen.current = undefined;
      setAsking(true);
    },
    choose: (source: PickOptions['source']) => {
      chosen.current = source;
      setAsking(false);
    },
    dismiss: () => setAsking(false),
    /** Once the question has left the screen: iOS shows no picker over a sheet that is closing. */
    goOn: () => {
      if (chosen.current) {
        pick(chosen.current).catch((error: unknown) => {
          reportIfOwnFault('Reading a passport photo', error);
          notice(
            text('flights_photo_failed', 'This photo cannot be read. Please try another one.'),
          );
        });
      }
    },
  };
}
