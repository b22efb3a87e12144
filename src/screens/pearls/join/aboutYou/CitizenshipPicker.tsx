import {View} from 'react-native';

import {CountryFlag} from '@/components/form/CountryFlag';
import {PickerSheet} from '@/components/form/PickerSheet';
import {useText} from '@/hooks/useText';
import type {DialCode} from '@/records/customer';
import {countryNamed, type PhoneCountry} from '@/store/app/phoneCountries';
import type {Nationality} from '@/store/profile/profileSlice';
import {wp} from '@/utils/sizing';

const preferredCountries =
  'QA SA OM BH KW AE SD IQ JO LB PS SY EG LY TN DZ MA MR DJ KM SO YE'.split(' ');
const FLAG = 28;

function rankOf(country?: PhoneCountry) {
  const rank = preferredCountries.indexOf(country?.iso2 ?? '');
  return rank < 0 ? preferredCountries.length : rank;
}

type Props = {
  isOpen: boolean;
  countries: readonly DialCode[];
  chosenId?: number | null;
  onPick: (nationality: Nationality) => void;
  onClose: () => void;
};

/** It lists the back end's own countries, so the name in the field is that of the id that is saved. */
export function CitizenshipPicker({isOpen, countries, chosenId, onPick, onClose}: Props) {
  const text = useText();
  // Some countries have several calling codes.
  const byName = new Map(countries.map(entry => [entry.country_name, entry.id]));
  const options = [...byName]
    .map(([label, key]) => ({key, label, country: countryNamed(label)}))
    .sort((one, other) => rankOf(one.country) - rankOf(other.country));
  return (
    <PickerSheet
      isOpen={isOpen}
      title={text('citizenship', 'Citizenship')}
      searchHint={text('Search_mobile_country_code', 'Search')}
      options={options}
      chosenKey={chosenId}
      renderLead={({country}) => (
        <View style={{width: wp(FLAG)}}>
          {country && <CountryFlag country={country} size={FLAG} />}
        </View>
      )}
      onPick={({key, label}) => onPick({id: key, country_name: label})}
      onClose={onClose}
    />
  );
}
