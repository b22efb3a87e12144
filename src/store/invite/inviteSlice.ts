import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {Invite} from '@/records/invite';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

import {getInviteInfo} from './inviteRequests';

type InviteState = {
  /** The last reply; a failed request leaves it. */
  invite_data: {data?: Invite} | null;
  isLoading: boolean;
};

const initialState: InviteState = {invite_data: null, isLoading: true};

const inviteSlice = createSlice({
  name: 'invite',
  initialState,
  reducers: {
    resetInviteStateAction: () => initialState,
    setLoading(state, {payload}: PayloadAction<boolean>) {
      state.isLoading = payload;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getInviteInfo.pending, state => {
        state.isLoading = true;
      })
      .addCase(getInviteInfo.fulfilled, (_, {payload}) => ({
        invite_data: payload,
        isLoading: false,
      }))
      .addCase(getInviteInfo.rejected, state => {
        state.isLoading = false;
      });
  },
});

export const {setLoading} = inviteSlice.actions;

// No screen uses this one.
export const {resetInviteStateAction} = inviteSlice.actions;

export const selectInvite = joinStore(inviteSlice);
