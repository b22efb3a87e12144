import {Fragment, type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {NothingHere} from '@/components/EmptyScreen';
import {SearchInput} from '@/components/form/SearchInput';
import {CardBones, LoadFailure} from '@/components/LoadStates';
import {Page} from '@/components/Page';
import {PageList} from '@/components/PageBody';
import {closeKeyboard} from '@/device/keys';
import {useText} from '@/hooks/useText';
import type {AirportGroup} from '@/records/flight';
import {hp, wp} from '@/utils/sizing';

import {type AirportOption, CityCard, type Marking} from './CityCard';
import {SectionHeading} from './SectionHeading';
import {useAirports} from './useAirports';

type Props = {
  title: string;
  /** What of the typed text is marked in the rows. */
  markingOf: (typed: string) => Marking;
  /** Both stand above the cities, until something is typed. */
  recent?: ReactNode;
  recentCities?: AirportGroup[];
  onToggle: (city: AirportGroup) => void;
  onPick: (airport: AirportOption, city: AirportGroup) => void;
};

/** A page that finds an airport: by its name, code, city or country. */
export function AirportList(props: Props) {
  const {title, markingOf, recent, recentCities = [], onToggle, onPick} = props;
  const text = useText();
  const {typed, wanted, setTyped, status, reply, failure, retry} = useAirports();
  const [openCity, setOpenCity] = useState('');
  const marking = markingOf(typed);
  const isUsual = wanted === '';
  const shownAbove = [...recentCities, ...(reply?.nearest ?? [])].map(city => city.title);
  const cities = (reply?.cities ?? []).filter(city => !isUsual || !shownAbove.includes(city.title));

  const toggle = (city: AirportGroup) => {
    setOpenCity(open => (open === city.title ? '' : city.title));
    onToggle(city);
  };
  const renderCity = (city: AirportGroup) => (
    <CityCard
      city={city}
      marking={marking}
      isOpen={city.title === openCity}
      onToggle={toggle}
      onPick={onPick}
    />
  );
  const renderSection = (heading: string, list: AirportGroup[]) =>
    list.length > 0 && (
      <>
        <SectionHeading>{heading}</SectionHeading>
        {list.map(city => (
          <Fragment key={city.title}>{renderCity(city)}</Fragment>
        ))}
      </>
    );
  const nearest = reply?.nearest.filter(near =>
    recentCities.every(({title: name}) => name !== near.title),
  );
  const header = isUsual ? (
    <View style={styles.header}>
      {recent}
      {renderSection(text('flights_recent_searches', 'Recent Searches'), recentCities)}
      {renderSection(text('flights_nearby', 'Near you'), nearest ?? [])}
      {cities.length > 0 && <SectionHeading>{text('flights_cities', 'Cities')}</SectionHeading>}
    </View>
  ) : null;

  return (
    <Page
      title={title}
      underBar={
        <View style={styles.search}>
          <SearchInput
            autoCorrect={false}
            canClear
            placeholder={text('flights_search_airport', 'City or airport')}
            value={typed}
            onChangeText={setTyped}
          />
        </View>
      }>
      {status === 'loading' && <CardBones />}
      {status === 'failed' && <LoadFailure message={failure} onRetry={retry} />}
      {status === 'ready' && (
        <PageList
          data={cities}
          keyExtractor={({title: name, sub_title}) => `${name} ${sub_title}`}
          estimatedItemSize={hp(64)}
          renderItem={({item}) => renderCity(item)}
          onScrollBeginDrag={closeKeyboard}
          ListHeaderComponent={header}
          ListEmptyComponent={
            isUsual ? null : (
              <NothingHere
                icon="search-line"
                title={text('flights_no_airport', 'No airport found')}
                message={text('flights_no_airport_hint', 'Try another spelling, or the code.')}
              />
            )
          }
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  search: {paddingHorizontal: wp(16), paddingBottom: hp(12)},
  header: {gap: hp(12), paddingBottom: hp(12)},
});
