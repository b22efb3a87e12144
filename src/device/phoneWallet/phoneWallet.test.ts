import type {PhoneWallet} from './types';

const mockShow = jest.fn();
const mockRequested = jest.fn();
jest.mock('@rnw-community/react-native-payments', () => ({
  EnvironmentEnum: {PRODUCTION: 'PRODUCTION'},
  PaymentComplete: {SUCCESS: 'success', FAIL: 'fail', UNKNOWN: 'unknown'},
  PaymentMethodNameEnum: {AndroidPay: 'android-pay'},
  SupportedNetworkEnum: {Visa: 'visa', Mastercard: 'masterCard'},
  PaymentRequest: function (...request: unknown[]) {
    mockRequested(...request);
    return {
      canMakePayment: async () => true,
      async show() {
        return this.handleAccept(JSON.stringify(await mockShow()));
      },
      // As the package does: it reads only Google's own token.
      handleAccept: (answer: string) =>
        JSON.parse(JSON.parse(answer).paymentMethodData.tokenizationData.token),
    };
  },
  PaymentResponse: function (_id: string, _method: string, details: object) {
    return {details, complete: async () => {}};
  },
}));

// All other tests get the browser's stand-in.
const {phoneWallet} = jest.requireActual<{phoneWallet: PhoneWallet}>('./index');
const asked = {kind: 'googlePay', cents: 4530, currency: 'QAR', label: 'Movaro'} as const;

beforeEach(() => mockShow.mockReset());

it('asks for two decimals, and hands on the card that the sheet reports', async () => {
  const info = {cardNetwork: 'VISA', cardDetails: '1234'};
  mockShow.mockResolvedValue({
    paymentMethodData: {tokenizationData: {token: "the gateway's own"}, info},
  });
  const answer = await phoneWallet.pay({...asked, isWanted: () => true});

  expect(mockRequested.mock.lastCall?.[1].total.amount).toEqual({currency: 'QAR', value: '45.30'});
  expect(answer.status === 'authorised' && JSON.parse(answer.token)).toEqual({
    description: '',
    tokenizationData: {type: 'PAYMENT_GATEWAY', token: "the gateway's own"},
    type: 'CARD',
    info: {...info, assuranceDetails: {accountVerified: true, cardHolderAuthenticated: false}},
  });
});

it('opens no sheet for a customer who has left during its delay', async () => {
  let isThere = true;
  const answer = phoneWallet.pay({...asked, isWanted: () => isThere});
  isThere = false;

  expect(await answer).toEqual({status: 'dismissed'});
  expect(mockShow).not.toHaveBeenCalled();
});
