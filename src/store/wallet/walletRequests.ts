import {isOffline} from '@/device/network';
import type {BodyOf, ReplyOf} from '@/records/route';
import {
  familyAdd,
  familyEdit,
  familyNumberCheck,
  recipientCheck,
  type Transfer,
  walletCardDelete,
  walletHistory,
  walletRefill,
  walletSend,
} from '@/records/routes/wallet';
import {type Family, type Wallet, walletWords} from '@/records/wallet';
import {ask} from '@/services/api/ask';
import {asCertain, checkInternetError, isCertainRefusal, isRefusal} from '@/services/api/errors';
import {createRequestAction, createRouteAction, REPEATABLE} from '@/store/createRequestAction';
import type {AppDispatch} from '@/store/store';
import {within} from '@/utils/within';

import {syncContactsCountUserProperty} from './walletAnalytics';
import {walletMessage} from './walletMessage';

export const PAGE_SIZE = 20;
export const FIRST_PAGE = {start: 0, end: PAGE_SIZE};

export const getWalletHistory = createRequestAction(
  'wallet',
  async (range: BodyOf<typeof walletHistory>, {signal}): Promise<Wallet> => {
    const reply = await ask(walletHistory, range, {signal});
    if (reply.family?.members) {
      syncContactsCountUserProperty(reply.family.members);
    }
    return reply;
  },
);

const PATIENCE_MS = 10_000;

/** The present wallet; nothing while it cannot be had, also where the connection has died without a word. */
export const reloadWallet = () => (dispatch: AppDispatch) =>
  within(
    dispatch(getWalletHistory(FIRST_PAGE))
      .unwrap()
      .catch(() => undefined),
    PATIENCE_MS,
  );

export const refillWallet = createRouteAction('wallet/refill', walletRefill);

export const deleteCardApi = createRouteAction('wallet/delete_card', walletCardDelete, REPEATABLE);

/** Unlike most routes, the checks do not put Arabic into `message_en`. */
function inOwnLanguage(error: unknown): never {
  throw isRefusal(error)
    ? {...error, message: walletMessage(error.response.data) || error.message}
    : error;
}

export const giftFriendVerification = createRequestAction(
  'wallet/verify_number',
  (body: BodyOf<typeof recipientCheck>) =>
    ask(recipientCheck, body, REPEATABLE).catch(inOwnLanguage),
);

export const checkWalletFamily = createRequestAction(
  'wallet/checkFamily',
  (body: BodyOf<typeof familyNumberCheck>) =>
    ask(familyNumberCheck, body, REPEATABLE).catch(inOwnLanguage),
);

/** What a rejected `walletTransfer` carries. */
export type TransferFailure = {
  /** Empty when the back end has said nothing. */
  message: string;
  error_code?: string;
  /** There was no clear no: the money may have been sent. */
  isInDoubt: boolean;
};

/** A transfer without a clear no may have been carried out, so it reloads the wallet before it fails. */
export const walletTransfer = createRequestAction(
  'wallet/transfer',
  async (transfer: Transfer, {dispatch, rejectWithValue}) => {
    if (await isOffline()) {
      const failure: TransferFailure = {message: checkInternetError(), isInDoubt: false};
      return rejectWithValue(failure);
    }
    try {
      return await ask(walletSend, transfer).catch(asCertain);
    } catch (error) {
      if (error instanceof Error) {
        throw error;
      }
      const data = isRefusal(error) ? error.response.data : undefined;
      const isInDoubt = !isCertainRefusal(error);
      if (isInDoubt) {
        await dispatch(reloadWallet());
      }
      const {error_code} = walletWords.read(data) ?? {};
      const failure: TransferFailure = {message: walletMessage(data), error_code, isInDoubt};
      return rejectWithValue(failure);
    }
  },
);

/** Without a `family` in it, the change has not been made. */
export type FamilyChange = {family?: Family};

function changeOf({data = {}}: ReplyOf<typeof familyAdd>): FamilyChange {
  if (data.family) {
    syncContactsCountUserProperty(data.family.members);
  }
  return data;
}

export const addWalletFamilyMember = createRequestAction(
  'wallet/addFamilyMember',
  (member: BodyOf<typeof familyAdd>) => ask(familyAdd, member, REPEATABLE).then(changeOf),
);

export const updateWalletFamilyMember = createRequestAction(
  'wallet/updateFamilyMember',
  (change: BodyOf<typeof familyEdit>) => ask(familyEdit, change, REPEATABLE).then(changeOf),
);
