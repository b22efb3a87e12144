import {useText} from '@/hooks/useText';
import type {VoucherEntry} from '@/records/voucher';
import {useAppSelector} from '@/store/hooks';

/** The wallet opens its sheet for a code when it gets this `type`. */
export const WALLET_CODE = 'WALLETCODE';

/** The row that leads to redeeming a wallet code, where the operator allows that. */
export function useWalletCodeEntry(): VoucherEntry | undefined {
  const text = useText();
  const isEnabled = useAppSelector(state => state.splash.splashData.wallet_code_enabled);
  if (!isEnabled) {
    return undefined;
  }
  const title = text('wallet_code', 'Wallet code');
  return {
    type: WALLET_CODE,
    code: title,
    title,
    message: text('wallet_code_display_details', 'You have a wallet code?'),
    display_details: text('wallet_code_message', 'Redeem it from here'),
    isEnabled,
    source: 'vouchers screen',
    navigateTo: {screen: 'Wallet'},
    iconName: 'bank-card-line',
  };
}
