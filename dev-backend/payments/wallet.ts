import {balancesIn} from '@dev-backend/checkout/means';
import type {Words} from '@dev-backend/words';
import {now, recordsOf, type World} from '@dev-backend/world';

import type {TransactionKind} from '@/records/wallet';
import {roundToCents} from '@/utils/price/cents';

/** `amount` is negative for money that leaves. */
export type WalletMovement = {amount: number; title: Words; at: string; kind?: TransactionKind};

const movementsIn = recordsOf('walletMovements', (): Record<number, WalletMovement[]> => ({}));

/** Newest first. */
export const movementsOf = (world: World, customerId: number) =>
  (movementsIn(world)[customerId] ??= []);

export function moveWallet(
  world: World,
  customerId: number,
  amount: number,
  title: Words,
  kind?: TransactionKind,
) {
  const balances = balancesIn(world);
  balances[customerId] = roundToCents((balances[customerId] ?? 0) + amount);
  movementsOf(world, customerId).unshift({amount, title, kind, at: now(world).toISOString()});
}
