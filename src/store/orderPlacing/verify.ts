import {createAsyncThunk} from '@reduxjs/toolkit';

import {ApiClient} from '@/services/api/ApiClient';
import type {ApiError} from '@/services/api/errors';

type Fields = Record<string, unknown>;

/** What the back end says of an order before it is placed; the checkout reads the rest. */
export type VerifyReply = Fields & {
  /** 302: the order cannot go on as it is. */
  status?: number;
  message_en?: string;
  show_change_address?: boolean;
};

/** A failed request tells the same, with the failure's own text and code. */
export type VerifyFailure = VerifyReply & {message?: string; code?: string};

function readFailure(error: ApiError): VerifyFailure {
  if (typeof error === 'string') {
    return {message: error};
  }
  const {message, code, response} = error;
  return {message, code, status: response?.status, ...response?.data};
}

/** Asks whether the order can be placed. Legacy cart, baskets and errands send their own bodies. */
export const OrdersVerifyActionCart = createAsyncThunk<
  VerifyReply,
  Fields,
  {rejectValue: VerifyFailure}
>('orderPlacingCart/ordersVerify', async (body, {rejectWithValue}) => {
  try {
    return (await ApiClient.post('customer/v2/orders/verify', {...body, from: undefined})).data;
  } catch (error) {
    return rejectWithValue(readFailure(error as ApiError));
  }
});
