import {Hono} from 'hono';

import {readText, type TownEnv} from '@dev-backend/asked';
import type {TownCard} from '@dev-backend/checkout/means';
import {applyFaults} from '@dev-backend/faults';
import {now, recordsOf} from '@dev-backend/world';

import {MASTERCARD} from '@/constants/payment';

/** A token stands for a masked card, and pays once. */
export type VaultEntry = Omit<TownCard, 'id'> & {isSpent: boolean};

export const vaultIn = recordsOf('vault', (): Record<string, VaultEntry> => ({}));

const KEY = /^Bearer pk_(live|test)_\w+$/;
const OUTCOMES: Record<string, TownCard['outcome']> = {
  '4100000000000019': 'page',
  '4100000000000027': 'refused',
};
const REFUSED_BY_VAULT = '4100000000000035';

const hasCheckDigit = (number: string) =>
  Array.from(number, Number)
    .reverse()
    .map((digit, place) => (place % 2 ? digit * 2 - (digit > 4 ? 9 : 0) : digit))
    .reduce((sum, digit) => sum + digit, 0) %
    10 ===
  0;

/** Its requests stay out of the world's log: they hold whole cards. */
export const vaultRoutes = new Hono<TownEnv>().post('/card-tokens', applyFaults, context => {
  if (!KEY.test(context.req.header('Authorization') ?? '')) {
    return context.json({status: 401, message: 'Unknown key.'}, 401);
  }
  const [world, fields] = [context.get('world'), context.get('fields')];
  const number = readText(fields.cardNumber);
  const [month, year] = [Number(fields.cardExpiryMonth), Number(fields.cardExpiryYear)];
  const isNumber = /^\d{13,19}$/.test(number) && hasCheckDigit(number);
  const isInDate = month >= 1 && month <= 12 && new Date(2000 + year, month) > now(world);
  const hasCode = /^\d{3,4}$/.test(readText(fields.cardCVC));
  if (!isNumber || !isInDate || !hasCode || number === REFUSED_BY_VAULT) {
    return context.json({status: 422, message: 'This card cannot be used.'}, 422);
  }
  const vault = vaultIn(world);
  const cardToken = `vault-${Object.keys(vault).length + 1}`;
  vault[cardToken] = {
    card_number: `${number.slice(0, 6)}xxxxxx${number.slice(-4)}`,
    card_type: number.startsWith('5') ? MASTERCARD : '001',
    token_version: 2,
    expiry: month * 100 + year,
    dibsy_token: cardToken,
    outcome: OUTCOMES[number] ?? 'paid',
    isSpent: false,
  };
  return context.json({cardToken});
});
