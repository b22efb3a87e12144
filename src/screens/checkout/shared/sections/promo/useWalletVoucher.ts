import {showSystemAlert} from '@/device/systemAlert';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {useAppDispatch} from '@/store/hooks';
import {changeLoadingStatus} from '@/store/orderPlacing/orderPlacingSlice';
import {voucherRefillApi} from '@/store/wallet/voucherRequests';

/** Gives the function that offers to put a refused code into the wallet. */
export function useWalletVoucher(onRefilled: () => unknown) {
  const dispatch = useAppDispatch();
  const text = useText();
  const notice = useNotice();
  const {send} = useSend();

  const voucherRefill = (voucher_code: string) =>
    send({
      request() {
        dispatch(changeLoadingStatus(true));
        return dispatch(voucherRefillApi({voucher_code}))
          .unwrap()
          .finally(() => dispatch(changeLoadingStatus(false)));
      },
      onDone({success, message_en}) {
        if (success) {
          notice(message_en || 'succeeded');
          return onRefilled();
        }
        return message_en && notice(message_en);
      },
    });

  return (message: string, code: string) =>
    showSystemAlert({
      title: text('title_for_200'),
      message,
      buttons: [
        {text: text('CANCEL', 'cancel'), style: 'cancel'},
        {text: text('redeem', 'Redeem'), onPress: () => void voucherRefill(code)},
      ],
    });
}
