import {
  type AsyncThunk,
  type AsyncThunkPayloadCreator,
  createAsyncThunk,
  miniSerializeError,
} from '@reduxjs/toolkit';

import type {Route} from '@/records/route';
import type {AnyShape, Read} from '@/records/shape';
import {ask} from '@/services/api/ask';
import {isRefusal} from '@/services/api/errors';
import {reportIfOwnFault} from '@/services/reportError';

import type {AppDispatch, RootState} from './store';

type Config = {state: RootState; dispatch: AppDispatch};

/** Its name is part of its type, so that `outcomes.ts` notices a renamed request. */
export type RequestAction<Reply, Given, Name extends string> = AsyncThunk<Reply, Given, Config> & {
  typePrefix: Name;
};

/**
 * A request with steps of its own. Name the types on the function, not in angle brackets, and hand
 * `signal` on to `ask`: `async (id: number, {signal}): Promise<Menu> => …`.
 */
export function createRequestAction<Reply, Given = void, Name extends string = string>(
  name: Name,
  request: AsyncThunkPayloadCreator<Reply, Given, Config>,
) {
  const serializeError = (error: unknown) => {
    reportIfOwnFault(`The request ${name}`, error);
    // The back end's own name of a refusal, which some screens go by, and what `asCertain` needs.
    const {statusText, isPlainNo} = isRefusal(error) ? error : {};
    return {...miniSerializeError(error), statusText, isPlainNo};
  };
  const action = createAsyncThunk<Reply, Given, Config>(name, request, {serializeError});
  return action as RequestAction<Reply, Given, Name>;
}

/** For what a page asks again and again, or other requests wait for: one that hangs must not hold them up. */
export const POLL = {timeout: 10_000};
/** For one-time codes: their pages wait with nothing else to do, and can ask for another one. */
export const CODE = {timeout: 30_000};

/** For checks that change nothing and hold up their page: one that hangs is given up, and can be asked again. */
export const VERIFY_LIMIT = {timeout: 60_000};

/**
 * For what may go out twice without harm: a list's further pages, prices, hearts, switches and changes of
 * a record. While one hangs, the customer could not ask again.
 */
export const REPEATABLE = {timeout: 30_000};

/** A request that sends what it is given to one route, and ends with the reply. */
export const createRouteAction = <Name extends string, Body, Reply extends AnyShape>(
  name: Name,
  route: Route<Body, Reply>,
  options?: typeof POLL,
): RequestAction<Read<Reply>, Body, Name> =>
  createRequestAction<Read<Reply>, Body, Name>(
    name,
    (body, {signal}) =>
      ask(route as Route<unknown, Reply>, body, {...options, signal}) as Promise<never>,
  );
