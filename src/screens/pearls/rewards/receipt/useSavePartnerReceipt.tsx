import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {useSnackbar} from '@/components/feedback';
import {loadPaintedPictures} from '@/components/PaintedPicture';
import {isRTL} from '@/device/direction';
import {saveToGallery} from '@/device/files';
import {safeFileName} from '@/device/files/names';
import {captureView, openGalleryApp, removeTempCaptureFile} from '@/device/viewCapture';
import {useReqPermission} from '@/hooks/useReqPermission';
import {useText} from '@/hooks/useText';
import type {PartnerReceipt} from '@/records/pearlRewards';
import {fakePromise} from '@/screens/pearls/rewards/sheet/pause';
import {reportIfOwnFault} from '@/services/reportError';
import {useAppDispatch} from '@/store/hooks';
import {pearlReceiptAction} from '@/store/pearls/rewardRequests';
import {wp} from '@/utils/sizing';

import {PartnerVoucherReceipt} from './PartnerVoucherReceipt';

type RedemptionId = number | string;

const CAPTURE_WIDTH = wp(343);
/** For the receipt to be laid out and its pictures to be drawn. */
const CAPTURE_DELAY_MS = 350;

const pictureName = ({filename}: PartnerReceipt) =>
  `${safeFileName((filename || 'voucher').replace(/\.png$/i, ''))}.png`;

const preloadReceiptImages = ({header, body}: PartnerReceipt) =>
  loadPaintedPictures([header?.icon, body?.image]);

function useFetchDownloadReceipt() {
  const dispatch = useAppDispatch();
  const fetchDownloadReceipt = async (id: RedemptionId, signal?: AbortSignal) => {
    const {data} = await dispatch(pearlReceiptAction({id}, {signal})).unwrap();
    if (!data.header && !data.body) {
      throw new Error('The receipt is empty');
    }
    return data;
  };
  return {fetchDownloadReceipt};
}

/** Saves a voucher's receipt as a picture. The owner draws `PartnerReceiptCaptureHost`. */
export function useSavePartnerReceipt() {
  const text = useText();
  const {openToast} = useSnackbar();
  const {requestPhotoLibraryPermission} = useReqPermission();
  const {fetchDownloadReceipt} = useFetchDownloadReceipt();
  const [isSaving, setSaving] = useState(false);
  const [pending, setPending] = useState<PartnerReceipt>();
  const view = useRef<View>(null);
  const running = useRef<AbortController>(undefined);
  useEffect(() => () => running.current?.abort(), []);

  async function save(id: RedemptionId, signal: AbortSignal) {
    if (!(await requestPhotoLibraryPermission())) {
      return false;
    }
    const receipt = await fetchDownloadReceipt(id, signal);
    setPending(receipt);
    await preloadReceiptImages(receipt);
    await fakePromise(CAPTURE_DELAY_MS);
    if (signal.aborted || !view.current) {
      throw new Error('Receipt capture view is not ready');
    }
    const name = pictureName(receipt);
    const file = await captureView(view.current, name);
    const saved = await saveToGallery(file, name).finally(() => removeTempCaptureFile(file));
    openToast({
      type: 'positive',
      title: text('success', 'Success'),
      caption: text('receipt_saved_to_gallery', 'Receipt saved to your gallery.'),
      showCaption: true,
      showButton: Boolean(openGalleryApp),
      buttonLabel: text('view', 'View'),
      onButtonPress: () => void openGalleryApp?.(saved),
      arabic: isRTL(),
    });
    return true;
  }

  function tellFailure(error: unknown) {
    reportIfOwnFault('Saving a receipt', error);
    openToast({
      type: 'negative',
      title: text('error', 'Error'),
      caption: text('receipt_save_failed', 'Could not save receipt to your gallery.'),
      showCaption: true,
      showButton: false,
      arabic: isRTL(),
    });
    return false;
  }

  /** Never rejects, and tells its outcome itself. False at once while an earlier save runs. */
  async function savePartnerReceipt(id?: RedemptionId) {
    if (!id || running.current) {
      return false;
    }
    running.current = new AbortController();
    setSaving(true);
    const isSaved = await save(id, running.current.signal).catch(tellFailure);
    running.current = undefined;
    setPending(undefined);
    setSaving(false);
    return isSaved;
  }

  const PartnerReceiptCaptureHost = pending && (
    <View aria-hidden style={styles.host}>
      <View ref={view} collapsable={false}>
        <PartnerVoucherReceipt {...pending} />
      </View>
    </View>
  );

  return {isSaving, savePartnerReceipt, PartnerReceiptCaptureHost};
}

const styles = StyleSheet.create({
  // Beyond the start side, where a browser does not scroll to.
  host: {
    position: 'absolute',
    top: 0,
    start: -2 * CAPTURE_WIDTH,
    width: CAPTURE_WIDTH,
    zIndex: -1,
    pointerEvents: 'none',
  },
});
