import {createHash} from 'node:crypto';

import {type Context, Hono} from 'hono';

import {readText, type TownEnv} from '@dev-backend/asked';
import {applyFaults} from '@dev-backend/faults';
import {say, type Words} from '@dev-backend/words';

import {GATEWAY_HASH_SECRET} from '@/constants/buildSettings';
import {ENGLISH} from '@/constants/enumerations';
import {PaymentResultUrl} from '@/constants/payment';

import {type PagePayment, pagePaymentsIn} from './charge';
import {DECLINED} from './means';
import {choicePage, type Payer, resultPage} from './pages';

type Asking = Context<TownEnv>;

const UNKNOWN: Words = ['This payment is not known.', 'عملية الدفع هذه غير معروفة.'];
const BAD_SIGNATURE: Words = ['The signature is wrong.', 'التوقيع غير صحيح.'];

const failure = (context: Asking, words: Words, payer: Payer = {language: ENGLISH}) => {
  const link = PaymentResultUrl.failed + encodeURIComponent(say(words, payer));
  return context.html(resultPage(payer, words, false, link));
};

const findPayment = (context: Asking, id: string | undefined) =>
  pagePaymentsIn(context.get('world')).find(payment => String(payment.id) === id);

function pageOf(context: Asking, payment: PagePayment | undefined) {
  if (!payment) {
    return failure(context, UNKNOWN);
  }
  const {state, result} = payment;
  switch (state) {
    case 'open':
      return context.html(choicePage(payment));
    case 'refused':
      return failure(context, DECLINED, payment);
    case 'cancelled': {
      const words: Words = ['Payment cancelled', 'تم إلغاء الدفع'];
      return context.html(resultPage(payment, words, false, PaymentResultUrl.cancelled));
    }
    case 'paid': {
      const values = new URLSearchParams({[result.name]: String(result.id), ...result.details});
      const link = PaymentResultUrl.paid + values.toString();
      return context.html(resultPage(payment, ['Payment received', 'تم الدفع'], true, link));
    }
  }
}

/** A payment ends once; a page that is sent again shows how it has ended. */
async function endPayment(context: Asking) {
  const payment = findPayment(context, context.req.query('payment'));
  const {outcome} = await context.req.parseBody();
  if (payment?.state === 'open' && outcome !== undefined) {
    const isPaid = outcome === 'paid' && payment.settle();
    payment.state = isPaid ? 'paid' : outcome === 'cancelled' ? 'cancelled' : 'refused';
  }
  return pageOf(context, payment);
}

async function takeCardForm(context: Asking) {
  // Without the type of a form it has no fields, as at the card processor.
  const {signature, ...fields} = await context.req.parseBody<Record<string, string>>();
  const values = Object.keys(fields)
    .sort()
    .map(name => fields[name]);
  const expected = createHash('sha256').update(GATEWAY_HASH_SECRET + values.join(''));
  if (signature !== expected.digest('hex') || fields.user_api_key !== `k-${fields.user_id}`) {
    return failure(context, BAD_SIGNATURE);
  }
  const payment = pagePaymentsIn(context.get('world')).findLast(
    ({result, customerId}) =>
      String(result.id) === fields.order_id && String(customerId) === readText(fields.user_id),
  );
  return pageOf(context, payment);
}

/** The bank's pages, below `payment_url_part`. */
export const payPageRoutes = new Hono<TownEnv>()
  .use(applyFaults)
  .post('/card', takeCardForm)
  .all('/response.php', endPayment)
  .all('/process_payment.php', endPayment)
  .get('/:id', context => pageOf(context, findPayment(context, context.req.param('id'))));
