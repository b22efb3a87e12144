import {useState} from 'react';

import {haptic} from '@/device/haptics';
import {useLoad} from '@/hooks/useLoad';
import type {Country} from '@/records/startup';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getCountriesAction} from '@/store/app/appRequests';
import {selectedCountry, setSelectedCountryAction} from '@/store/app/appSlice';
import {resetCartStateAction} from '@/store/cart/cartSlice';
import {saveCountryData} from '@/store/country/countrySlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {clearAllBaskets} from '@/store/multiCart/multiCartSlice';
import {restartSaved} from '@/store/restart';

/** Time to see that the choice was taken before the app starts anew. */
const RESTART_DELAY = 2000;

export function useChooseCountry() {
  const dispatch = useAppDispatch();
  const countries = useAppSelector(state => state.app.countries);
  const selected = useAppSelector(selectedCountry);
  /** The country that the app runs in now. */
  const current = useAppSelector(state => state.splash.splashData.country?.[0]);
  const [picked, setPicked] = useState<Country | null>(null);
  const [isSaving, setSaving] = useState(false);
  const chosen = picked ?? selected ?? current;

  // When the request fails, the countries that the store holds stay on show.
  const {status, failure, retry} = useLoad(signal =>
    dispatch(getCountriesAction(undefined, {signal})).unwrap(),
  );

  const selectCountry = (country: Country) => {
    // The app is about to start anew in the country that was saved.
    if (isSaving) {
      return;
    }
    haptic('impactLight');
    setPicked(country);
  };

  const save = async () => {
    if (!chosen) {
      return;
    }
    haptic('impactLight');
    AnalyticService.recordEvent('Country_Selected', undefined, {
      Country: chosen.english_name,
      Country_Code: chosen.code,
    });
    setSaving(true);
    dispatch(setSelectedCountryAction(chosen));
    dispatch(saveCountryData(chosen));
    dispatch(resetCartStateAction());
    dispatch(clearAllBaskets());
    await restartSaved(RESTART_DELAY);
  };

  const canSave = !isSaving && chosen && chosen.currency_en !== current?.currency_en;
  return {
    countries,
    load: {status, failure, retry},
    chosen,
    selectCountry,
    save,
    isSaving,
    canSave: Boolean(canSave),
  };
}
