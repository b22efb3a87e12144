import {createSlice, isAnyOf, type PayloadAction} from '@reduxjs/toolkit';

import type {ReplyOf} from '@/records/route';
import type {recipientCheck, walletSend} from '@/records/routes/wallet';
import type {Family, FamilyMember, Wallet} from '@/records/wallet';
import {signedOut} from '@/store/auth/signedOut';
import type {loginOtpVerificationAction, registerAction} from '@/store/auth/signInRequests';
import {fulfilled} from '@/store/outcomes';
import {joinStore} from '@/store/partitions';

import {
  addWalletFamilyMember,
  getWalletHistory,
  giftFriendVerification,
  updateWalletFamilyMember,
  walletTransfer,
} from './walletRequests';

export type FamilyEntry = FamilyMember & {phone: string};
export type WalletData = Wallet & {family_members?: FamilyEntry[]};

export type TransferSuccess = {
  amount: number;
  recipientName: string;
  currency: string;
  promptAddToFamily: boolean;
  mobile: string;
  callingCode: string;
};

export type TransferError = {message: string; isInDoubt?: boolean};

export type WalletState = {
  walletData: WalletData;
  /** A top-up was paid since the rows of `walletData` came. */
  lacksTopUp: boolean;
  numberVerify: ReplyOf<typeof recipientCheck>;
  walletTransfer: ReplyOf<typeof walletSend>;
  /** The top-up has been opened from a checkout, to redeem a voucher. */
  from_placeOrder: boolean;
  family: Family | null;
  // These three wait for the wallet's home, which shows and clears them.
  pendingTransferSuccess: TransferSuccess | null;
  pendingTransferError: TransferError | null;
  familyNotice: string | null;
};

const initialState: WalletState = {
  walletData: {isOnOnlinePayment: true, applePayEnabled: false},
  lacksTopUp: false,
  numberVerify: {},
  walletTransfer: {},
  from_placeOrder: false,
  family: null,
  pendingTransferSuccess: null,
  pendingTransferError: null,
  familyNotice: null,
};

const mapFamilyMembers = (members: FamilyMember[] = []): FamilyEntry[] =>
  members.map(member => ({
    ...member,
    phone: member.phone || member.mobile_number || '',
    mobile_number: member.mobile_number || member.phone,
  }));

const isAnotherCustomer = isAnyOf(
  signedOut,
  fulfilled<typeof loginOtpVerificationAction>('login/otpVerification'),
  fulfilled<typeof registerAction>('register/signup'),
);

const walletSlice = createSlice({
  name: 'wallet',
  initialState,
  reducers: {
    resetwalletstateAction: () => initialState,
    fromPlaceOrder(state, {payload}: PayloadAction<boolean>) {
      state.from_placeOrder = payload;
    },
    toppedUp(state) {
      state.lacksTopUp = true;
    },
    setPendingTransferSuccess(state, {payload}: PayloadAction<TransferSuccess>) {
      state.pendingTransferSuccess = payload;
      state.pendingTransferError = null;
    },
    clearPendingTransferSuccess(state) {
      state.pendingTransferSuccess = null;
    },
    setPendingTransferError(state, {payload}: PayloadAction<TransferError>) {
      state.pendingTransferError = payload;
      state.pendingTransferSuccess = null;
    },
    clearPendingTransferError(state) {
      state.pendingTransferError = null;
    },
    setFamilyNotice(state, {payload}: PayloadAction<string>) {
      state.familyNotice = payload;
    },
    clearFamilyNotice(state) {
      state.familyNotice = null;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(getWalletHistory.fulfilled, (state, {payload}) => {
        Object.assign(state.walletData, payload);
        state.lacksTopUp &&= !payload.history;
        state.family = payload.family ?? state.family;
        if (payload.family?.members) {
          state.walletData.family_members = mapFamilyMembers(payload.family.members);
        }
      })
      .addCase(giftFriendVerification.fulfilled, (state, {payload}) => {
        state.numberVerify = payload;
      })
      .addCase(walletTransfer.fulfilled, (state, {payload}) => {
        state.walletTransfer = payload;
      })
      .addMatcher(
        isAnyOf(addWalletFamilyMember.fulfilled, updateWalletFamilyMember.fulfilled),
        (state, {payload: {family}}) => {
          if (family) {
            state.family = family;
            state.walletData.family = family;
            state.walletData.family_members = mapFamilyMembers(family.members);
          }
        },
      )
      .addMatcher(isAnotherCustomer, () => initialState);
  },
});

export const {
  fromPlaceOrder,
  toppedUp,
  setPendingTransferSuccess,
  clearPendingTransferSuccess,
  setPendingTransferError,
  clearPendingTransferError,
  setFamilyNotice,
  clearFamilyNotice,
} = walletSlice.actions;

// No screen uses this one.
export const {resetwalletstateAction} = walletSlice.actions;

export const selectWallet = joinStore(walletSlice);
export const selectWalletData = (state: object) => selectWallet(state).walletData;
