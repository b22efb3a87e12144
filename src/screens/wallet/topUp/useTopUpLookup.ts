import {useText} from '@/hooks/useText';
import {newRowOf} from '@/payment/newRow';
import type {Lookup} from '@/payment/types';
import {list, number, record, text} from '@/records/shape';
import {TransactionKind, type Wallet, type WalletTransaction} from '@/records/wallet';
import {readTransaction} from '@/screens/wallet/history/readTransaction';
import {useWalletNavigation} from '@/screens/wallet/navigation';
import {useAppDispatch} from '@/store/hooks';
import {FIRST_PAGE, getWalletHistory, reloadWallet} from '@/store/wallet/walletRequests';
import {within} from '@/utils/within';

/** Refunds, cashbacks and gifts. */
const OTHER_INCOME = [TransactionKind.WALLET, TransactionKind.GIFT, TransactionKind.OTHER_GIFT];

/** Rows have no id. */
const idOf = ({ins_date = ''}: WalletTransaction) => ins_date;

const topUpsOf = ({history}: Wallet, amount?: number) =>
  history?.filter(row => {
    const found = readTransaction(row);
    const isOtherIncome = OTHER_INCOME.some(kind => kind === row.payment_type);
    return !found.isOut && !isOtherIncome && found.amount === amount;
  });

const topUpClue = record({amount: number, earlier: list(text)});

const CLUE_MS = 5000;

/** Finds a top-up by its own row in the history: the balance also moves by other means. */
export function useTopUpLookup(wallet: Wallet): Lookup {
  const words = useText();
  const dispatch = useAppDispatch();
  const navigation = useWalletNavigation();
  return {
    subjects: ['top-up'],
    async clue({shares}) {
      const amount = shares.due / 100;
      // The wallet of the screen may lack the last top-up, which would then pass for this one.
      const now = await within(dispatch(reloadWallet()), CLUE_MS);
      return {amount, earlier: topUpsOf(now ?? wallet, amount)?.map(idOf)};
    },
    async find({clue}) {
      const {amount, earlier} = topUpClue.read(clue) ?? {};
      const topUps = topUpsOf(await dispatch(getWalletHistory(FIRST_PAGE)).unwrap(), amount);
      if (!topUps) {
        throw new Error('The wallet came without its history.');
      }
      return {status: newRowOf(topUps, idOf, earlier) ? 'paid' : 'unseen'};
    },
    list: {
      label: words('payment_see_wallet', 'See my wallet'),
      open: () => navigation.navigate('WalletTransactions'),
    },
  };
}
