import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

/** `about` names what is bought. One name in common makes it the same purchase: something may have joined it. */
type Purchase = {about: string[]; choices: Record<string, unknown>};

const isAbout =
  (names: string[]) =>
  ({about}: Purchase) =>
    about.some(name => names.includes(name));

/** What customers have chosen at checkouts that they have not paid at yet. `payment/useKept.ts` fills it. */
const keptChoicesSlice = createSlice({
  name: 'keptChoices',
  initialState: [] as Purchase[],
  reducers: {
    keepChoice(state, {payload}: PayloadAction<{about: string[]; name: string; value: unknown}>) {
      const {about, name, value} = payload;
      const known = state.find(isAbout(about));
      const others = state.filter(one => one !== known);
      return [{about, choices: {...known?.choices, [name]: value}}, ...others];
    },
    /** Once these are paid for, so that the next purchase begins anew. What was open with them goes on. */
    forgetChoices: (state, {payload: paid}: PayloadAction<string[]>) =>
      state
        .map(one => ({...one, about: one.about.filter(name => !paid.includes(name))}))
        .filter(({about}) => about.length > 0),
  },
  extraReducers: builder => builder.addCase(signedOut, () => []),
});

export const {keepChoice, forgetChoices} = keptChoicesSlice.actions;

const selectPurchases = joinStore(keptChoicesSlice);

export const keptChoice = <Value>(state: object, about: string[], name: string) =>
  selectPurchases(state).find(isAbout(about))?.choices[name] as Value | undefined;
