import {fireEvent, screen} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {countryNamed, flagPicture, HOME_PHONE_COUNTRY} from '@/store/app/phoneCountries';

import {CountryCodeSheet} from './phone/CountryCodeSheet';

it.each([
  ['الاردن', 'Jordan'],
  ['الامارات', 'United Arab Emirates'],
  ['٩٧١', 'United Arab Emirates'],
  ['+971 ', 'United Arab Emirates'],
  ['jord', 'Jordan'],
  ['cote d’ivoire', "Côte d'Ivoire"],
  ['bosnia and', 'Bosnia and Herzegovina'],
])('finds a country by "%s"', (typed, name) => {
  expect(countryNamed(name)).toBeDefined();
  renderOnScreen(
    <CountryCodeSheet isOpen chosen={HOME_PHONE_COUNTRY} onPick={jest.fn()} onClose={jest.fn()} />,
  );
  fireEvent.changeText(screen.getByLabelText('Search'), typed);
  expect(screen.getAllByRole('radio')).toHaveLength(1);
  expect(screen.getByText(name)).toBeTruthy();
});

it.each([
  ['Bosnia and Herzegovina', 'bosnia-and-herzegovina'],
  ['Bosnia & Herzegovina', 'bosnia-and-herzegovina'],
  ["Côte d'Ivoire", 'cote-divoire'],
])('asks for the flag of %s', (name, file) => {
  expect(flagPicture(countryNamed(name)!)).toContain(`/thumbs/${file}/flag-400.png`);
});
