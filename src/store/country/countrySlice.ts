import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {Id} from '@/records/shape';
import type {Country} from '@/records/startup';

export type CountryState = {
  country_code: Id;
  /** Null until the customer has chosen a market. */
  country_data: Country | null;
};

const initialState: CountryState = {country_code: 1, country_data: null};

const countrySlice = createSlice({
  name: 'chooseCountry',
  initialState,
  reducers: {
    saveCountryData(state, {payload}: PayloadAction<Country | undefined>) {
      state.country_code = payload?.code ?? state.country_code;
      state.country_data = payload ?? state.country_data;
    },
  },
});

export const {saveCountryData} = countrySlice.actions;
export const countryReducer = countrySlice.reducer;
