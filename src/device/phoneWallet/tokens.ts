type CardInfo = {cardNetwork?: string; cardDetails?: string};

/** Fixed: back ends expect them, and the phones' package cannot ask Google for the card's own. */
const ASSURANCE = {accountVerified: true, cardHolderAuthenticated: false};

/** Google's payment method data, around the gateway's own token. */
export const googlePaymentToken = (token: string, card: CardInfo) =>
  JSON.stringify({
    description: '',
    tokenizationData: {type: 'PAYMENT_GATEWAY', token},
    type: 'CARD',
    info: {
      assuranceDetails: ASSURANCE,
      cardNetwork: card.cardNetwork,
      cardDetails: card.cardDetails,
    },
  });
