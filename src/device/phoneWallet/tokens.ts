type CardInfo = {assuranceDetails?: unknown; cardNetwork?: string; cardDetails?: string};

/** Google's payment method data, around the gateway's own token. */
export const googlePaymentToken = (token: string, card: CardInfo) =>
  JSON.stringify({
    description: '',
    tokenizationData: {type: 'PAYMENT_GATEWAY', token},
    type: 'CARD',
    info: {
      assuranceDetails: card.assuranceDetails,
      cardNetwork: card.cardNetwork,
      cardDetails: card.cardDetails,
    },
  });
