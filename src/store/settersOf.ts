import type {PayloadAction} from '@reduxjs/toolkit';

/**
 * Reducers that only store what they are given: `const sets = settersOf<BoatsState>()`, then
 * `setLoading: sets('loading')`.
 */
export const settersOf =
  <State extends object>() =>
  <Name extends keyof State>(name: Name) =>
  (state: State, {payload}: PayloadAction<State[Name]>) => {
    state[name] = payload;
  };
