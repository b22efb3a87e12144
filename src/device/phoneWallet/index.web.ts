import {IS_OPERATOR_BUILD} from '@/constants/buildSettings';

import {payWithStandIn} from './standIn';
import type {PhoneWallet} from './types';

/** Only the local back end takes the stand-in's tokens. */
export const phoneWallet: PhoneWallet = {
  kinds: IS_OPERATOR_BUILD ? [] : ['applePay', 'googlePay'],
  pay: payWithStandIn,
};
