import {walletVoucher} from '@/records/routes/walletVoucher';
import {createRouteAction, REPEATABLE} from '@/store/createRequestAction';

/** Puts a voucher's amount into the wallet. A code counts once, however often it is sent. */
export const voucherRefillApi = createRouteAction('wallet/voucher', walletVoucher, REPEATABLE);
