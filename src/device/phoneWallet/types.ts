export type WalletKind = 'applePay' | 'googlePay';

export type WalletRequest = {
  kind: WalletKind;
  cents: number;
  /** Such as "QAR". */
  currency: string;
  /** Who is paid. */
  label: string;
  /** Asked just before the sheet shows: the customer may have left meanwhile. */
  isWanted: () => boolean;
};

/** "unknown": the payment goes on elsewhere. */
export type WalletOutcome = 'success' | 'fail' | 'unknown';

export type WalletAnswer =
  /** `token` is the text that the back end takes. The sheet stays until `complete`. */
  | {status: 'authorised'; token: string; complete: (outcome: WalletOutcome) => Promise<void>}
  | {status: 'unavailable' | 'dismissed' | 'authorization_failed'};

export type PhoneWallet = {
  /** The wallets of this phone that the build has a merchant for. */
  kinds: WalletKind[];
  /** Shows the sheet. Rejects when the request cannot be made. */
  pay: (request: WalletRequest) => Promise<WalletAnswer>;
};
