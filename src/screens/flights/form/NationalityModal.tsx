import {CountryFlag} from '@/components/form/CountryFlag';
import {PickerSheet} from '@/components/form/PickerSheet';
import {useDialCodes} from '@/components/form/useDialCodes';
import {useText} from '@/hooks/useText';
import type {DialCode} from '@/records/customer';
import AnalyticService from '@/services/analytics/AnalyticService';
import {countryNamed} from '@/store/app/phoneCountries';
import {hp} from '@/utils/sizing';

type Props = {
  isOpen: boolean;
  title?: string;
  selectedValue: string;
  onSelect: (country: DialCode) => void;
  onClose: () => void;
};

function Flag({name}: {name: string}) {
  const country = countryNamed(name);
  return country ? <CountryFlag country={country} size={28} /> : null;
}

export function NationalityModal(props: Props) {
  const {isOpen, title, selectedValue, onSelect, onClose} = props;
  const text = useText();
  // A country with several calling codes is still one nationality.
  const countries = new Map(
    useDialCodes(isOpen)
      .toReversed()
      .map(country => [country.country_name, country]),
  );
  return (
    <PickerSheet
      isOpen={isOpen}
      title={title || text('flights_nationality', 'Nationality')}
      searchHint={text('Search', 'Search')}
      nothingFound={text('flights_no_countries_found', 'No countries found')}
      height={hp(500)}
      options={[...countries.values()]
        .toReversed()
        .map(country => ({key: country.country_name, label: country.country_name, country}))}
      chosenKey={selectedValue}
      renderLead={({label}) => <Flag name={label} />}
      onClearSearch={() =>
        AnalyticService.recordEvent('flights_nationality_clear_search', null, {
          'Screen Name': 'Nationality',
          component: 'clear_search',
        })
      }
      onPick={({country}) => {
        AnalyticService.recordEvent('flights_nationality_selected', null, {
          'Screen Name': 'Nationality',
          component: 'nationality_item',
          country_name: country.country_name,
        });
        onSelect(country);
        onClose();
      }}
      onClose={onClose}
    />
  );
}
