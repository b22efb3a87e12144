import {CountryFlag} from '@/components/form/CountryFlag';
import {PickerSheet} from '@/components/form/PickerSheet';
import {useText} from '@/hooks/useText';
import {leftToRight} from '@/i18n/bidi';
import {countryLabel, type PhoneCountry, PHONE_COUNTRIES} from '@/store/app/phoneCountries';
import {useAppSelector} from '@/store/hooks';

/** The countries at the top of the list. */
const PREFERRED = 'QA SA OM BH KW AE SD IQ JO LB PS SY EG LY TN DZ MA MR DJ KM SO YE'.split(' ');

const rank = ({iso2}: PhoneCountry) => {
  const place = PREFERRED.indexOf(iso2);
  return place < 0 ? PREFERRED.length : place;
};
const OPTIONS = [...PHONE_COUNTRIES]
  .sort((one, other) => rank(one) - rank(other))
  .map(country => ({
    key: country.iso2,
    label: countryLabel(country),
    detail: leftToRight(`+${country.callingCode}`),
    terms: `${country.english} ${country.arabic} +${country.callingCode}`,
    country,
  }));

type CountryCodeSheetProps = {
  isOpen: boolean;
  chosen: PhoneCountry;
  onPick: (country: PhoneCountry) => void;
  onClose: () => void;
};

/** The calling codes of all countries. */
export function CountryCodeSheet({isOpen, chosen, onPick, onClose}: CountryCodeSheetProps) {
  const text = useText();
  const isHuawei = useAppSelector(state => state.app.isHuawei);
  return (
    <PickerSheet
      isOpen={isOpen}
      title={text('country_country_code_list', 'Country List')}
      options={isHuawei ? OPTIONS.filter(({key}) => key !== 'TW') : OPTIONS}
      chosenKey={chosen.iso2}
      searchHint={isHuawei ? undefined : text('Search_mobile_country_code', 'Search')}
      renderLead={({country}) => <CountryFlag country={country} size={28} />}
      onPick={({country}) => onPick(country)}
      onClose={onClose}
    />
  );
}
