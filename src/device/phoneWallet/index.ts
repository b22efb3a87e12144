import {
  EnvironmentEnum,
  PaymentComplete,
  type PaymentMethodData,
  PaymentMethodNameEnum,
  PaymentRequest,
  PaymentResponse,
  SupportedNetworkEnum,
} from '@rnw-community/react-native-payments';
import {Platform} from 'react-native';

import {MERCHANT_IDS} from '@/constants/buildSettings';
import {jsonText, needed, opaque, orElse, record, text} from '@/records/shape';
import {wait} from '@/utils/wait';

import {googlePaymentToken} from './tokens';
import type {PhoneWallet, WalletKind, WalletOutcome, WalletRequest} from './types';

/** The system refuses its sheet while one of ours is still closing. */
const SHEET_DELAY_MS = 1000;
const OUTCOMES = {
  success: PaymentComplete.SUCCESS,
  fail: PaymentComplete.FAIL,
  // An iPhone's sheet knows no third outcome: it would say that the payment was not completed, and the
  // customer might pay twice. The app itself tells what came of it.
  unknown: PaymentComplete.SUCCESS,
};

function isHimyanSupported() {
  const [major = 0, minor = 0] = String(Platform.Version).split('.').map(Number);
  return Platform.OS === 'ios' && (major > 18 || (major === 18 && minor >= 4));
}

function methodOf({kind, currency}: WalletRequest): PaymentMethodData {
  const {Visa, Amex, Mastercard} = SupportedNetworkEnum;
  const market = {countryCode: 'QA', currencyCode: currency};
  if (kind === 'googlePay') {
    return {
      supportedMethods: PaymentMethodNameEnum.AndroidPay,
      data: {
        ...market,
        supportedNetworks: [Visa, Mastercard],
        environment: EnvironmentEnum.PRODUCTION,
        gatewayConfig: {gateway: 'dibsy', gatewayMerchantId: MERCHANT_IDS.googlePay},
      },
    };
  }
  // iOS rejects the whole request for a network that the package cannot name.
  const himyan = Object.values(SupportedNetworkEnum).filter(
    network => String(network) === 'himyan' && isHimyanSupported(),
  );
  return {
    supportedMethods: PaymentMethodNameEnum.ApplePay,
    data: {
      ...market,
      merchantIdentifier: MERCHANT_IDS.applePay,
      supportedNetworks: [Visa, Amex, Mastercard, ...himyan],
    },
  };
}

const googleAnswer = jsonText(
  record({
    paymentMethodData: needed(
      record({
        tokenizationData: needed(record({token: needed(text)})),
        info: orElse(opaque, {}),
      }),
    ),
  }),
);

/**
 * The package takes the answer of Google's sheet apart, and throws for every token that is not
 * Google's own. The gateway's is a text of its own: it is handed on as it comes.
 */
function keepGatewayToken(request: object) {
  Object.assign(request, {
    handleAccept(answer: string) {
      const data = googleAnswer.read(answer)?.paymentMethodData;
      const androidPayToken = {rawToken: data?.tokenizationData.token, cardInfo: data?.info ?? {}};
      // In the package's types for a browser the class takes nothing.
      const Response = PaymentResponse as unknown as new (...given: unknown[]) => PaymentResponse;
      return new Response('', PaymentMethodNameEnum.AndroidPay, {androidPayToken});
    },
  });
}

function tokenOf(kind: WalletKind, {details: {applePayToken, androidPayToken}}: PaymentResponse) {
  if (kind === 'applePay') {
    return applePayToken.transactionIdentifier ? JSON.stringify(applePayToken) : '';
  }
  const {rawToken, cardInfo} = androidPayToken;
  return rawToken ? googlePaymentToken(rawToken, cardInfo) : '';
}

const OWN_KIND: WalletKind = Platform.OS === 'ios' ? 'applePay' : 'googlePay';

export const phoneWallet: PhoneWallet = {
  kinds: MERCHANT_IDS[OWN_KIND] ? [OWN_KIND] : [],
  async pay(asked) {
    const {kind, cents, currency, label, isWanted} = asked;
    // The package's types for a browser make this class null.
    const request = new (PaymentRequest as NonNullable<typeof PaymentRequest>)([methodOf(asked)], {
      id: `movaro-${kind === 'applePay' ? 'apple' : 'google'}-pay-${Date.now()}`,
      total: {label, amount: {currency, value: (cents / 100).toFixed(2)}},
    });
    if (kind === 'googlePay') {
      keepGatewayToken(request);
    }
    if (!(await request.canMakePayment())) {
      return {status: 'unavailable'};
    }
    await wait(SHEET_DELAY_MS);
    const response = isWanted() ? await request.show().catch(() => undefined) : undefined;
    if (!response) {
      return {status: 'dismissed'};
    }
    // A sheet that has timed out cannot be told any more; the payment's outcome holds all the same.
    const complete = (outcome: WalletOutcome) =>
      response.complete(OUTCOMES[outcome]).catch(() => {});
    const token = tokenOf(kind, response);
    if (!token) {
      await complete('fail');
      return {status: 'authorization_failed'};
    }
    return {status: 'authorised', token, complete};
  },
};
