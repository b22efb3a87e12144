import axios from 'axios';

import {CARD_VAULT, KeyConstants} from '@/constants/buildSettings';
import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import {type VaultCard, vaultReply} from '@/records/payment';

const TIMEOUT_MS = 30_000;

async function authorization(liveKey: string, environmentKey: string) {
  const isTest =
    KeyConstants.IS_DEV_MODE && (await storage.getItem(environmentKey)) === 'Development';
  return `Bearer ${isTest ? CARD_VAULT.test : liveKey}`;
}

export const getDibsyToken = () =>
  authorization(CARD_VAULT.orders, STORAGE_KEYS.paymentEnvironment);

export const getGoDibsyToken = () =>
  authorization(CARD_VAULT.rides, STORAGE_KEYS.goPaymentEnvironment);

export type VaultAnswer =
  | {status: 'token'; cardToken: string}
  | {status: 'refused' | 'unanswered'; reason?: string};

/**
 * Changes a card for a token. It goes past the app's clients, which would add the customer's token,
 * and it never rejects: the error of a failed request holds the card and the key.
 */
export async function fetchDibsyCardToken(
  card: VaultCard,
  vault: 'orders' | 'rides',
): Promise<VaultAnswer> {
  try {
    const Authorization = await (vault === 'rides' ? getGoDibsyToken() : getDibsyToken());
    const {data} = await axios.post<unknown>(`${CARD_VAULT.host}card-tokens`, card, {
      headers: {'Content-Type': 'application/json', Authorization},
      timeout: TIMEOUT_MS,
      validateStatus: () => true,
    });
    const reply = vaultReply.read(data);
    if (!reply) {
      return {status: 'unanswered'};
    }
    return reply.cardToken && reply.status === undefined
      ? {status: 'token', cardToken: reply.cardToken}
      : {status: 'refused', reason: reply.message ?? reply.error};
  } catch {
    return {status: 'unanswered'};
  }
}
