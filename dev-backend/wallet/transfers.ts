import {Hono} from 'hono';

import {readNumber, readText, type TownEnv} from '@dev-backend/asked';
import {balanceOf} from '@dev-backend/checkout/means';
import {moveWallet} from '@dev-backend/payments/wallet';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {type Account, accountsIn} from '@dev-backend/town/accounts';
import type {Words} from '@dev-backend/words';
import type {World} from '@dev-backend/world';

import {recipientCheck, walletSend} from '@/records/routes/wallet';
import {TransactionKind} from '@/records/wallet';
import {roundToCents} from '@/utils/price/cents';

import {membersOf, NO_CUSTOMER, NO_MEMBER, OWN_NUMBER, saidNo} from './family';

const NO_AMOUNT: Words = ['This amount cannot be sent.', 'لا يمكن تحويل هذا المبلغ.'];
const TOO_MUCH: Words = ['This is more than your wallet holds.', 'المبلغ أكبر من رصيد محفظتك.'];

const customerAt = (world: World, country: unknown, number: unknown) =>
  Object.values(accountsIn(world)).find(
    ({country_id, mobile_number}) =>
      country_id === readNumber(country) && mobile_number === readText(number),
  );

const nameOf = ({first_name, last_name}: Account) => `${first_name} ${last_name}`;

export const transferRoutes = new Hono<TownEnv>();

serveCustomer(transferRoutes, recipientCheck, ({world, account, fields}, context) => {
  const other = customerAt(world, fields.country_id, fields.phone_number);
  if (other?.id === account.id) {
    return refuse(context, 400, OWN_NUMBER);
  }
  return other ? {status: 200} : saidNo(404, NO_CUSTOMER);
});

serveCustomer(transferRoutes, walletSend, asked => {
  const {world, account, fields} = asked;
  const amount = readNumber(fields.amount) ?? 0;
  const memberId = readNumber(fields.family_member_id);
  const members = membersOf(asked);
  const other = memberId
    ? accountsIn(world)[members.find(({id}) => id === memberId)?.customer_id ?? 0]
    : customerAt(world, fields.country_id, fields.mobile_number);

  const no = (error_code: string, words: Words) => ({...saidNo(400, words), error_code});
  if (!other) {
    return no('unknown_recipient', memberId ? NO_MEMBER : NO_CUSTOMER);
  }
  if (other.id === account.id) {
    return no('own_wallet', OWN_NUMBER);
  }
  if (amount <= 0 || roundToCents(amount) !== amount) {
    return no('invalid_amount', NO_AMOUNT);
  }
  if (amount > balanceOf(asked)) {
    return no('insufficient_balance', TOO_MUCH);
  }
  const [to, from] = [nameOf(other), nameOf(account)];
  const {GIFT} = TransactionKind;
  moveWallet(world, account.id, -amount, [`Sent to ${to}`, `تحويل إلى ${to}`], GIFT);
  moveWallet(world, other.id, amount, [`Received from ${from}`, `تحويل من ${from}`], GIFT);
  return {status: 200, is_family_member: members.some(({customer_id}) => customer_id === other.id)};
});
