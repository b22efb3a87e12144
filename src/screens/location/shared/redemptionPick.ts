type AddressId = number | string;
type Pick = {resolve: (id: AddressId) => void; reject: (error: Error) => void};

let pending: Pick | undefined;
let isSuppressed = false;

/** Asks for the address that a redeemed reward goes to. Only one pick can be pending. */
export function requestPearlRedeemAddressSelection(): Promise<AddressId> {
  if (pending) {
    return Promise.reject(new Error('Dudir redeem address selection already in progress'));
  }
  isSuppressed = false;
  return new Promise((resolve, reject) => {
    pending = {resolve, reject};
  });
}

export function completePearlRedeemAddressSelection(id: AddressId) {
  isSuppressed = false;
  const pick = pending;
  pending = undefined;
  pick?.resolve(id);
}

/** Rejects the pending pick. Suppressed while the customer moves to another address screen. */
export function cancelPearlRedeemAddressSelection(
  error = new Error('Dudir redeem address selection cancelled'),
) {
  if (isSuppressed) {
    return;
  }
  const pick = pending;
  pending = undefined;
  pick?.reject(error);
}

/** No screen uses it. */
export const isPearlRedeemAddressSelectionPending = () => pending !== undefined;

export function setPearlRedeemAddressCancellationSuppressed(suppressed: boolean) {
  isSuppressed = suppressed;
}
