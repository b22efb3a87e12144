import {unread} from '@/records/common';
import {type PaymentFields, payReply} from '@/records/payment';
import {route, sends} from '@/records/route';
import {boolean, converted, type Id, record, scalar} from '@/records/shape';
import {family, familyCheck, wallet, walletWords} from '@/records/wallet';

export const walletHistory = route({
  method: 'POST',
  path: 'customer/wallet/history',
  body: sends<{start: number; end: number}>(),
  reply: wallet,
});

export const walletRefill = route({
  method: 'POST',
  path: 'customer/wallet/refill',
  body: sends<{amount: number} & PaymentFields>(),
  reply: payReply,
});

export const walletCardDelete = route({
  method: 'POST',
  path: 'customer/wallet/cards',
  body: sends<{card_id: Id}>(),
  reply: unread,
});

/** The number is a customer's only when `status` is the number 200. */
export const recipientCheck = route({
  method: 'POST',
  path: 'customer/refill/v2/gift_friend_verification',
  body: sends<{phone_number: string; country_id: number}>(),
  reply: record({status: scalar, ...walletWords.fields}),
  keepsRefusals: true,
});

export type Transfer = {amount: number} & (
  | {family_member_id: Id}
  | {mobile_number: string; country_id: number}
);

/** Only a `status` of 200, as number or text, or none says that the money was sent. */
export const walletSend = route({
  method: 'POST',
  path: 'customer/wallet/transfer',
  body: sends<Transfer>(),
  reply: converted(
    record({status: scalar, is_family_member: boolean, ...walletWords.fields}),
    found => (found.status === undefined || Number(found.status) === 200 ? found : undefined),
  ),
});

// In the family's routes `mobile_number` begins with its calling code: "+97455000132".

export const familyNumberCheck = route({
  method: 'POST',
  path: 'customer/wallet/family/check',
  body: sends<{mobile_number: string}>(),
  reply: record({status: scalar, data: familyCheck, ...walletWords.fields}),
  keepsRefusals: true,
});

const changedFamily = record({data: record({family})});

export const familyAdd = route({
  method: 'POST',
  path: 'customer/wallet/family/member',
  body: sends<{mobile_number: string; nickname: string}>(),
  reply: changedFamily,
});

/** Renames the member; `status` 0 removes them. */
export const familyEdit = route({
  method: 'POST',
  path: 'customer/wallet/family/member/edit',
  body: sends<{family_member_id: Id} & ({nickname: string} | {status: 0})>(),
  reply: changedFamily,
});
