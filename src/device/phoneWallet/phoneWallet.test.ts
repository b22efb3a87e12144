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
    return {canMakePayment: async () => true, show: mockShow};
  },
}));

// All other tests get the browser's stand-in.
const {phoneWallet} = jest.requireActual<{phoneWallet: PhoneWallet}>('./index');
const asked = {kind: 'googlePay', cents: 4530, currency: 'QAR', label: 'Movaro'} as const;

beforeEach(() => mockShow.mockReset());

it('asks for two decimals, and hands on the card that the sheet reports', async () => {
  const cardInfo = {cardNetwork: 'VISA', cardDetails: '1234'};
  mockShow.mockResolvedValue({details: {androidPayToken: {rawToken: 'raw', cardInfo}}});
  const answer = await phoneWallet.pay({...asked, isWanted: () => true});

  expect(mockRequested.mock.lastCall?.[1].total.amount).toEqual({currency: 'QAR', value: '45.30'});
  expect(answer.status === 'authorised' && JSON.parse(answer.token)).toEqual({
    description: '',
    tokenizationData: {type: 'PAYMENT_GATEWAY', token: 'raw'},
    type: 'CARD',
    info: cardInfo,
  });
});

it('opens no sheet for a customer who has left during its delay', async () => {
  let isThere = true;
  const answer = phoneWallet.pay({...asked, isWanted: () => isThere});
  isThere = false;

  expect(await answer).toEqual({status: 'dismissed'});
  expect(mockShow).not.toHaveBeenCalled();
});
