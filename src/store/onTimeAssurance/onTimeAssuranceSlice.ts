import {createSlice} from '@reduxjs/toolkit';

import {type OnTimeAssuranceData, onTimeConfig} from '@/records/routes/onTime';
import {ask} from '@/services/api/ask';
import {signedOut} from '@/store/auth/signedOut';
import {createRequestAction} from '@/store/createRequestAction';
import {cancelled} from '@/store/outcomes';
import {joinStore} from '@/store/partitions';

export const getOnTimeAssuranceAction = createRequestAction(
  'ontimeAssurance/get',
  async (_: void, {signal}): Promise<OnTimeAssuranceData> =>
    (await ask(onTimeConfig, {c: 'ontime'}, {signal})).data,
);

export type OnTimeAssuranceState = {
  isLoading: boolean;
  onTimeAssuranceData: OnTimeAssuranceData | null;
};

const initialState: OnTimeAssuranceState = {isLoading: true, onTimeAssuranceData: null};

const endLoading = (state: OnTimeAssuranceState) => {
  state.isLoading = false;
};

const onTimeAssuranceSlice = createSlice({
  name: 'onTimeAssurance',
  initialState,
  reducers: {},
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getOnTimeAssuranceAction.pending, state => {
        state.isLoading = true;
      })
      .addCase(getOnTimeAssuranceAction.fulfilled, (_, {payload}) => ({
        isLoading: false,
        onTimeAssuranceData: payload,
      }))
      .addCase(getOnTimeAssuranceAction.rejected, endLoading)
      .addCase(cancelled(getOnTimeAssuranceAction), endLoading);
  },
});

export const selectOnTimeAssurance = joinStore(onTimeAssuranceSlice);
