import {isOffline} from '@/device/network';
import {showSystemAlert} from '@/device/systemAlert';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {useAppDispatch} from '@/store/hooks';
import {voucherRefillApi} from '@/store/wallet/voucherRequests';

/** Offers to put a refused code into the wallet. */
export function useWalletVoucher(onRefilled: () => unknown) {
  const dispatch = useAppDispatch();
  const text = useText();
  const notice = useNotice();
  const {send, isBusy} = useSend();

  const voucherRefill = (voucher_code: string) =>
    send({
      request: () => dispatch(voucherRefillApi({voucher_code})).unwrap(),
      onDone({success, message_en}) {
        if (success) {
          notice(message_en || 'succeeded');
          return onRefilled();
        }
        return message_en && notice(message_en);
      },
      async onFailed(message) {
        notice(message);
        // It may be in the wallet all the same, also by an earlier press whose answer was lost.
        if (!(await isOffline())) {
          await onRefilled();
        }
      },
    });

  const offerRefill = (message: string, code: string) =>
    showSystemAlert({
      title: text('title_for_200'),
      message,
      buttons: [
        {text: text('CANCEL', 'cancel'), style: 'cancel'},
        {text: text('redeem', 'Redeem'), onPress: () => void voucherRefill(code)},
      ],
    });
  return {offerRefill, isRefilling: isBusy};
}
