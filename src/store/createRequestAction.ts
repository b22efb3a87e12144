import {createAsyncThunk} from '@reduxjs/toolkit';

import type {AppDispatch, RootState} from './store';

/** `createAsyncThunk` that knows the state of this app. */
export const createRequestAction = createAsyncThunk.withTypes<{
  state: RootState;
  dispatch: AppDispatch;
}>();
