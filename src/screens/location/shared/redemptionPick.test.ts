/*
 * Checks the life of a pending address pick: it blocks a second one, settles once and leaves room
 * for the next.
 */
import {
  cancelPearlRedeemAddressSelection,
  completePearlRedeemAddressSelection,
  requestPearlRedeemAddressSelection,
  setPearlRedeemAddressCancellationSuppressed,
} from './redemptionPick';

it('answers one question at a time', async () => {
  const first = requestPearlRedeemAddressSelection();
  // The refused request must not replace the first, which still resolves below.
  await expect(requestPearlRedeemAddressSelection()).rejects.toThrow('already in progress');

  completePearlRedeemAddressSelection(7);
  await expect(first).resolves.toBe(7);
  // Nobody asks any more.
  completePearlRedeemAddressSelection(8);
});

it('survives the way to another address screen, and ends when the customer gives up', async () => {
  const pick = requestPearlRedeemAddressSelection();
  // While suppressed, a cancel is ignored and the promise stays pending; the same call rejects it
  // once suppression ends.
  setPearlRedeemAddressCancellationSuppressed(true);
  cancelPearlRedeemAddressSelection();
  setPearlRedeemAddressCancellationSuppressed(false);
  cancelPearlRedeemAddressSelection();
  await expect(pick).rejects.toThrow('Dudir redeem address selection cancelled');

  // Works only because the rejection also cleared the pending pick.
  const next = requestPearlRedeemAddressSelection();
  completePearlRedeemAddressSelection(9);
  await expect(next).resolves.toBe(9);
});
