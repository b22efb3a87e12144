import {createSlice} from '@reduxjs/toolkit';
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Alert} from 'react-native';
import {Provider} from 'react-redux';

import {updateAuthToken} from '@/store/auth/authSlice';
import {signedOut} from '@/store/auth/signedOut';
import {createRequestAction} from '@/store/createRequestAction';
import {cancelled} from '@/store/outcomes';
import {joinStore} from '@/store/partitions';
import store from '@/store/store';

import {useLoad} from './useLoad';
import {useSend} from './useSend';

const wrapper = ({children}: {children: ReactNode}) => (
  <Provider store={store}>{children}</Provider>
);

/** Requests that end when the test says so. */
const waiting: {resolve: (reply: string) => void; reject: (error: unknown) => void}[] = [];
const slowRequest = () => new Promise<string>((resolve, reject) => waiting.push({resolve, reject}));
beforeEach(() => void waiting.splice(0));

describe('useLoad', () => {
  const getMenu = createRequestAction('menu/get', slowRequest);
  const selectMenu = joinStore(
    createSlice({
      name: 'menu',
      initialState: 'idle',
      reducers: {},
      extraReducers: builder =>
        builder
          .addCase(getMenu.pending, () => 'loading')
          .addCase(getMenu.fulfilled, (_, {payload}) => payload)
          .addCase(getMenu.rejected, () => 'failed')
          .addCase(cancelled(getMenu), () => 'idle'),
    }),
  );
  const open = async () => {
    const page = renderHook(
      (vendor: {id: number}) =>
        useLoad(signal => store.dispatch(getMenu(undefined, {signal})).unwrap(), vendor),
      {initialProps: {id: 1}, wrapper},
    );
    await act(async () => {});
    return page;
  };

  it('asks again for another record, and keeps the older answer from page and store', async () => {
    const {result, rerender} = await open();
    await act(async () => rerender({id: 1}));
    await act(async () => rerender({id: 2}));
    expect([waiting.length, selectMenu(store.getState())]).toEqual([2, 'loading']);

    await act(async () => waiting[1]!.resolve('second'));
    await act(async () => waiting[0]!.resolve('first'));

    expect(result.current).toMatchObject({status: 'ready', reply: 'second'});
    expect(selectMenu(store.getState())).toBe('second');
  });

  it('loads again for a subject that comes back', async () => {
    const {result, rerender} = await open();
    await act(async () => waiting[0]!.reject('No connection'));
    await act(async () => rerender({id: 2}));
    await act(async () => rerender({id: 1}));

    expect([waiting.length, result.current.status]).toEqual([3, 'loading']);
  });

  it("reports a fault of the app's own code once, and keeps its words from the customer", async () => {
    const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
    const {result} = await open();
    await act(async () => waiting[0]!.reject(new TypeError('menu is undefined')));

    expect(result.current).toMatchObject({status: 'failed', failure: ''});
    expect(logged.mock.calls).toEqual([[expect.stringMatching(/menu\/get.*menu is undefined/)]]);
    logged.mockRestore();
  });

  it('ends the loading mark, without a failure, when the page closes', async () => {
    const {unmount} = await open();

    unmount();
    await act(async () => waiting[0]!.resolve('late'));

    expect(selectMenu(store.getState())).toBe('idle');
  });
});

describe('useSend', () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  beforeEach(() => alert.mockClear());

  it('sends one request for two taps, shows its failure and is free again', async () => {
    const {result} = renderHook(useSend, {wrapper});
    const {send} = result.current;

    act(() => void Promise.all([send({request: slowRequest}), send({request: slowRequest})]));
    expect([waiting.length, result.current.isBusy]).toEqual([1, true]);
    await act(async () => waiting[0]!.reject({message: 'No such street'}));

    expect(alert.mock.calls.map(([, message]) => message)).toEqual(['No such street']);
    expect(result.current.isBusy).toBe(false);
  });

  it.each([
    ['a customer whose session has ended to the sign-in', {code: '401'}, 't-102', {}, [1, 0]],
    ['a guest on by the page', {code: '401'}, null, {}, [0, 1]],
    ['on by the page after a named refusal', {code: '401', statusText: 'x'}, 't-102', {}, [0, 1]],
    ['on by the page after a wrong code', {code: '401'}, 't-102', {keepsSession: true}, [0, 1]],
  ] as const)('leads %s', async (_, refusal, token, kind, told) => {
    store.dispatch(updateAuthToken(token));
    const onFailed = jest.fn();
    const {result} = renderHook(useSend, {wrapper});
    act(() => void result.current.send({...kind, request: slowRequest, onFailed}));
    await act(async () => waiting[0]!.reject({...refusal, message: 'No.'}));

    expect([alert, onFailed].map(({mock}) => mock.calls.length)).toEqual(told);
  });

  it.each([
    ['stays', ['kept', 'shown']],
    ['closes the page', ['kept']],
    ['signs out', []],
  ])('when the customer %s meanwhile, a success is %j', async (move, expected) => {
    const {result, unmount} = renderHook(useSend, {wrapper});
    const steps: string[] = [];
    const keep = () => steps.push('kept');
    act(
      () =>
        void result.current.send({request: slowRequest, keep, onDone: () => steps.push('shown')}),
    );

    if (move === 'closes the page') {
      unmount();
    } else if (move === 'signs out') {
      act(() => void store.dispatch(signedOut()));
    }
    await act(async () => waiting[0]!.resolve('saved'));

    expect(steps).toEqual(expected);
  });
});
