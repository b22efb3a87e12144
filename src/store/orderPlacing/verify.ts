import {ordersVerify, type VerifyBody} from '@/records/routes/verify';
import {
  type BillRow,
  billRow,
  type OrderSummary,
  orderSummary,
  type OrderVerifyResponse,
  type VerifiedOrder,
  verifyReply,
} from '@/records/verify';
import {ask} from '@/services/api/ask';
import {defaultErrorText, isRefusal} from '@/services/api/errors';
import {isRefused, replyText} from '@/services/api/replyText';
import {createRequestAction, VERIFY_LIMIT} from '@/store/createRequestAction';
import {cardHeader} from '@/store/tamween/cardToken';

const NOT_THIS_WAY = 302;

/** The reply that says "not this way", out of a rejection; nothing for any other failure. */
export const refusedReply = (error: unknown) =>
  isRefusal(error) && error.response.status === NOT_THIS_WAY
    ? verifyReply.read({...error.response.data, status: NOT_THIS_WAY})
    : undefined;

/**
 * A refusal comes inside a 200 or as an HTTP 302. Both end as a reply, so that `readVerify` is the one
 * place that knows them. Every other failure rejects as usual.
 */
export async function askVerify(
  {from, ...body}: VerifyBody & {from?: 'tamween'},
  {signal, state = {}}: {signal?: AbortSignal; state?: object} = {},
): Promise<OrderVerifyResponse> {
  try {
    const headers = from === 'tamween' ? cardHeader(state) : undefined;
    return await ask(ordersVerify, body, {...VERIFY_LIMIT, signal, headers});
  } catch (error) {
    const refused = refusedReply(error);
    if (refused) {
      return refused;
    }
    throw error;
  }
}

/** Asks, on the way to a checkout, whether the order can be placed. */
export const OrdersVerifyActionCart = createRequestAction(
  'orderPlacingCart/ordersVerify',
  (body: Parameters<typeof askVerify>[0], {signal, getState}) =>
    askVerify(body, {signal, state: getState()}),
);

/** Asks again from a checkout: for another code, or another way of getting the order. */
export const OrdersVerifyAction = createRequestAction(
  'orderPlacing/ordersVerify',
  (body: Parameters<typeof askVerify>[0], {signal, getState}) =>
    askVerify(body, {signal, state: getState()}),
);

export type VerifyRefusal = {
  message: string;
  /** Another delivery address may help. */
  isAboutAddress: boolean;
  /** The code cannot pay for an order, but can be put into the wallet. */
  isWalletCode: boolean;
};

function refusalOf(reply: OrderVerifyResponse): VerifyRefusal | undefined {
  // With results, `success` false only says that one of the orders has failed.
  const hasResults = Boolean(reply.orders?.length);
  if (!isRefused(hasResults ? {status: reply.status} : reply)) {
    return undefined;
  }
  return {
    message: replyText(reply, defaultErrorText()),
    isAboutAddress: reply.show_change_address,
    isWalletCode: reply.use_in_wallet,
  };
}

export const etaLabelOf = ({data, eta_label}: VerifiedOrder) =>
  data?.checkout?.eta_label || data?.eta_label || eta_label;

export const priceUpdatesOf = ({data, price_updates}: VerifiedOrder) =>
  data?.price_updates ?? price_updates ?? [];

type Bill = OrderVerifyResponse['order_summary'][number];
const isOrderSummary = (entry: Bill): entry is OrderSummary => Boolean(orderSummary.read(entry));
const isBillRow = (entry: Bill): entry is BillRow =>
  !isOrderSummary(entry) && Boolean(billRow.read(entry));

/**
 * The one reader of a verify reply. With a `refusal` nothing else of the reply may replace what a
 * screen holds. The switches are read from the reply itself.
 */
export function readVerify(reply: OrderVerifyResponse) {
  const {total_amount, total_to_be_paid} = reply;
  const summaries = reply.order_summary.filter(isOrderSummary);
  const isOfBaskets = summaries.length > 0;
  return {
    refusal: refusalOf(reply),
    /** Without tip, donation and shipping. Nothing when the reply names no total. */
    total: isOfBaskets ? (total_amount ?? total_to_be_paid) : (total_to_be_paid ?? total_amount),
    /** The bill of the legacy cart. */
    rows: reply.order_summary.filter(isBillRow),
    /** The bills of baskets. */
    summaries,
    /** One for each order that was sent, in that order. */
    results: reply.orders ?? [],
  };
}
