import {route, sends} from '@/records/route';
import {boolean, record, text} from '@/records/shape';

export const walletVoucher = route({
  method: 'POST',
  path: 'customer/wallet/voucher',
  body: sends<{voucher_code: string}>(),
  reply: record({success: boolean, message_en: text}),
});
