import {useCurrency} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {formatNumber} from '@/i18n/money';
import {useAppSelector} from '@/store/hooks';
import {selectWalletData} from '@/store/wallet/walletSlice';

import {fill} from './wording';

/** "Available QAR 250.5"; nothing while the balance is not known. */
export function useAvailableText() {
  const text = useText();
  const currency = useCurrency();
  const balance = useAppSelector(state => selectWalletData(state).current_balance);
  const fallback = `${text('available', 'Available')} {currency} {amount}`;
  return balance === undefined
    ? undefined
    : fill(text('wallet_available_balance', fallback), {currency, amount: formatNumber(balance)});
}
