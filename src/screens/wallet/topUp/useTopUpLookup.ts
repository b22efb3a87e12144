import {useText} from '@/hooks/useText';
import {parseDateTime} from '@/i18n/dates';
import {ageOf} from '@/payment/doubts';
import {byPageAlone, findPaid} from '@/payment/findPaid';
import type {Lookup} from '@/payment/types';
import {list, number, record, text} from '@/records/shape';
import {TransactionKind, type Wallet, type WalletTransaction} from '@/records/wallet';
import {readTransaction} from '@/screens/wallet/history/readTransaction';
import {useWalletNavigation} from '@/screens/wallet/navigation';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {FIRST_PAGE, getWalletHistory, reloadWallet} from '@/store/wallet/walletRequests';
import {selectWallet} from '@/store/wallet/walletSlice';
import {within} from '@/utils/within';

/** What refunds, cashbacks and gifts have. Whether a top-up has it too is the operator's choice. */
const OTHER_INCOME = [TransactionKind.WALLET, TransactionKind.GIFT, TransactionKind.OTHER_GIFT];

/** Rows have no id. */
const idOf = ({ins_date = ''}: WalletTransaction) => ins_date;

function isTopUpOf(amount: number | undefined, row: WalletTransaction) {
  const found = readTransaction(row);
  if (found.isOut || (found.amount !== undefined && found.amount !== amount)) {
    return false;
  }
  const isOtherIncome = OTHER_INCOME.some(kind => kind === row.payment_type);
  return (found.amount !== undefined && !isOtherIncome) || undefined;
}

/** A back end may leave out a history that has no rows yet. */
const rowsBefore = ({history, current_balance}: Wallet) =>
  history ?? (current_balance === 0 ? [] : undefined);

const topUpClue = record({amount: number, earlier: list(text)});

const CLUE_MS = 5000;

/** More than the difference between two time zones. A later row is another top-up, maybe from another phone. */
const LONG_AFTER_MS = 2 * 24 * 60 * 60_000;

/** Finds a top-up by its own row in the history: the balance also moves by other means. */
export function useTopUpLookup(wallet: Wallet): Lookup {
  const words = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useWalletNavigation();
  return {
    subjects: ['top-up'],
    async clue({shares}) {
      const amount = shares.due / 100;
      const now = await within(dispatch(reloadWallet()), CLUE_MS);
      // A paid one that the rows lack would pass for this one.
      const {lacksTopUp} = selectWallet(readState());
      const before = lacksTopUp ? undefined : rowsBefore({...wallet, ...now});
      return {amount, earlier: before?.filter(row => isTopUpOf(amount, row) !== false).map(idOf)};
    },
    async find(doubt) {
      const {amount, earlier} = topUpClue.read(doubt.clue) ?? {};
      const {history} = await dispatch(getWalletHistory(FIRST_PAGE)).unwrap();
      if (!history) {
        return byPageAlone(doubt, 'The wallet came without its history.');
      }
      // Nothing is days later than a payment of today: then the phone's clock is slow.
      const isLater = ({ins_date}: WalletTransaction) =>
        Math.min(parseDateTime(ins_date) - doubt.sentAt, ageOf(doubt)) > LONG_AFTER_MS;
      const fits = (row: WalletTransaction) => (isLater(row) ? false : isTopUpOf(amount, row));
      return findPaid(doubt, {rows: history, idOf, earlier, fits});
    },
    list: {
      label: words('payment_see_wallet', 'See my wallet'),
      open: () => navigation.navigate('WalletTransactions'),
    },
  };
}
