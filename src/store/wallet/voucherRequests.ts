import {walletVoucher} from '@/records/routes/walletVoucher';
import {createRouteAction} from '@/store/createRequestAction';

/** Puts a voucher's amount into the wallet. */
export const voucherRefillApi = createRouteAction('wallet/voucher', walletVoucher);
