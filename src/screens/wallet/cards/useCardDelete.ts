import {showSystemAlert} from '@/device/systemAlert';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {SavedCard} from '@/records/payment';
import type {Id} from '@/records/shape';
import {useAppDispatch} from '@/store/hooks';
import {recordCardDeleted} from '@/store/wallet/walletAnalytics';
import {deleteCardApi, reloadWallet} from '@/store/wallet/walletRequests';

/** A failure is not told: the reloaded list shows which cards are left. */
export function useCardDelete() {
  const dispatch = useAppDispatch();
  const text = useText();
  const {send, isBusy} = useSend();

  async function remove(card_id: Id) {
    if (deleteCardApi.fulfilled.match(await dispatch(deleteCardApi({card_id})))) {
      recordCardDeleted();
    }
    await dispatch(reloadWallet());
  }

  const onDelete = ({id}: SavedCard) =>
    showSystemAlert({
      title: text('delete_card_title', 'Delete Card'),
      message: text('delete_card_message', 'Are you sure you want to delete this card?'),
      buttons: [
        {text: text('CANCEL'), style: 'cancel'},
        {
          text: text('DELETE', 'DELETE'),
          style: 'destructive',
          onPress: () => void send({request: () => remove(id)}),
        },
      ],
    });

  return {onDelete, isBusy};
}
