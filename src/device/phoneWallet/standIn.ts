import {wait} from '@/utils/wait';

import {googlePaymentToken} from './tokens';
import type {WalletAnswer, WalletOutcome, WalletRequest} from './types';

export type StandInCard = {network: 'VISA' | 'MASTERCARD'; digits: string; isRefused?: boolean};

export const STAND_IN_CARDS: [StandInCard, StandInCard] = [
  {network: 'VISA', digits: '1234'},
  {network: 'MASTERCARD', digits: '0027', isRefused: true},
];

/** The sheet that plays a phone's wallet in a browser; the payment engine draws it. */
export type StandInSheet = WalletRequest & {
  stage: 'asking' | 'waiting' | WalletOutcome;
  authorise: (card: StandInCard) => void;
  dismiss: () => void;
};

const OUTCOME_SHOWN_MS = 600;

let sheet: StandInSheet | undefined;
const listeners = new Set<() => void>();

function show(next: StandInSheet | undefined) {
  sheet = next;
  listeners.forEach(tell => tell());
}

export const standInSheet = () => sheet;

export function watchStandIn(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** It names the amount shown, so that the local back end can compare. */
function tokenOf({kind, cents}: WalletRequest, {network, digits, isRefused}: StandInCard) {
  const token = `stand-in-${isRefused ? 'refuse' : 'pay'}-cents-${cents}`;
  if (kind === 'applePay') {
    return JSON.stringify({paymentData: {data: token}, paymentMethod: {network}});
  }
  return googlePaymentToken(token, {cardNetwork: network, cardDetails: digits});
}

export const payWithStandIn = (request: WalletRequest) =>
  new Promise<WalletAnswer>(answer => {
    const asking: StandInSheet = {
      ...request,
      stage: 'asking',
      authorise(card) {
        if (sheet === asking) {
          show({...asking, stage: 'waiting'});
          answer({status: 'authorised', token: tokenOf(request, card), complete});
        }
      },
      dismiss() {
        if (sheet === asking) {
          show(undefined);
          answer({status: 'dismissed'});
        }
      },
    };
    async function complete(stage: WalletOutcome) {
      if (stage !== 'unknown') {
        show({...asking, stage});
        await wait(OUTCOME_SHOWN_MS);
      }
      show(undefined);
    }
    show(asking);
  });
