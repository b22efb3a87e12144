import {Spinner} from '@brevant/design-system';
import {useIsFocused, useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {BarButton} from '@/components/headers/BarButton';
import {BAR_SIDE, useBarTop} from '@/components/headers/barPlace';
import {NavbarBack} from '@/components/headers/TopNavbarV3';
import {LoadFailure} from '@/components/LoadStates';
import {Page} from '@/components/Page';
import {PageList} from '@/components/PageBody';
import {colors} from '@/constants/palette';
import {useIsLate} from '@/hooks/useIsLate';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useText} from '@/hooks/useText';
import {today} from '@/i18n/days';
import type {HospitalityParams} from '@/navigation/verticalParams';
import type {FlightOffer} from '@/records/flight';
import {useSearchWords} from '@/screens/flights/pickers/useSearchWords';
import {FareSelectionModal} from '@/screens/flights/shared/FareSelectionModal';
import {longWaitText} from '@/services/api/errors';
import {hp, wp} from '@/utils/sizing';

import {FilterRow} from './FilterRow';
import {FlightResultCard} from './FlightResultCard';
import {FlightSearchLoading} from './FlightSearchLoading';
import {NoFlightsFoundModal} from './NoFlightsFoundModal';
import {PriceWatch} from './PriceWatch';
import {PromptWords} from './PromptWords';
import {recordResults} from './recordResults';
import {badgesOf, lowestPrice, priceOf, workingFilters} from './shownFlights';
import {LONG_SEARCH_MS, useFlightResults} from './useFlightResults';

type Props = {route: {params?: HospitalityParams['FlightsSearchResults']}};

/** The offers of a search; a tap leads to the fares of one. */
export default function FlightsSearchResults({route: {params = {}}}: Props) {
  const {refreshSearch = false, fromMovaroAI = false} = params;
  const text = useText();
  const navigation = useNavigation<StackNavigationProp<HospitalityParams>>();
  const isFocused = useIsFocused();
  const top = useBarTop();
  const words = useSearchWords();
  const isSeen = useIsSeen();
  const {flights, shown, search, loadMore, hasFailedMore, isComplete} = useFlightResults();
  const {flightResults, isSearchingFlights, isLoadingMore, searchFailure, tripType} = flights;
  const isLate = useIsLate(isSearchingFlights && flights.searchRequest, LONG_SEARCH_MS);
  const hasFilters =
    workingFilters(flights.filterOptions).length + flights.activeFilters.length > 0;
  const [chosen, setChosen] = useState<FlightOffer | null>(null);
  const [isChoosing, setChoosing] = useState(false);

  // Each time that a payment sends the customer back here.
  const refresh = useEffectEvent(() => {
    navigation.setParams({refreshSearch: false});
    search();
  });
  useEffect(() => {
    if (refreshSearch) {
      refresh();
    }
  }, [refreshSearch]);

  const searchAgain = () => {
    if (flights.startDate && flights.startDate < today()) {
      // The list was left open overnight. Nobody flies on a day that has passed, so another one is chosen.
      navigation.navigate('EditSearch');
    } else {
      search();
    }
  };

  const handleBack = () =>
    navigation.canGoBack()
      ? navigation.goBack()
      : navigation.navigate('HospitalitySearchScreen', {entrySource: 'direct'});

  const getBadgeType = badgesOf(flightResults);
  const handleCardPress = (offer: FlightOffer) => {
    const index = shown.indexOf(offer);
    const badge = getBadgeType(offer, index);
    const price = priceOf(offer);
    recordResults('flights_search_results_flight_card_clicked', {
      component: 'flight_card',
      flight_id: offer.id,
      badge_type: badge,
      airline: offer.itinerary.segments[0]?.airline.name ?? '',
      price,
      rank_position: index,
      is_cheapest: badge === 'cheapest',
      price_delta_from_min: price - lowestPrice(flightResults),
      filters_applied:
        flights.activeFilters.length > 0 ? JSON.stringify(flights.activeFilters) : 'none',
    });
    setChosen(offer);
    setChoosing(true);
  };

  if (isSearchingFlights && !isLate) {
    return (
      <>
        <FlightSearchLoading paused={!isSeen} />
        <View style={[styles.back, {top}]}>
          <NavbarBack onPress={handleBack} />
        </View>
      </>
    );
  }

  const renderFooterLoader = () => (
    <View style={styles.more}>
      {isLoadingMore && !hasFailedMore && (
        <>
          <Spinner size={20} color={colors.primary} />
          <CustomText type="P2" color={colors.TextUnselected}>
            {text('flights_loading_more_flights', 'Loading more flights...')}
          </CustomText>
        </>
      )}
      {hasFailedMore && (
        <ButtonV2 variant="secondary" size="medium" onPress={loadMore}>
          {text('retry', 'Try again')}
        </ButtonV2>
      )}
    </View>
  );
  const renderEmptyState = () => (
    <View style={styles.empty}>
      <PromptWords
        drawing="clock"
        title={text('flights_nothing_found', 'Nothing found')}
        message={text(
          'flights_no_results_message',
          "We can't find any results for your search, please try another combination",
        )}
      />
      <ButtonV2
        size="medium"
        onPress={() => {
          recordResults('flights_search_results_back_to_search', {
            component: 'back_to_search_button',
          });
          handleBack();
        }}>
        {text('flights_back_to_search', 'Back to search')}
      </ButtonV2>
    </View>
  );
  const renderResults = () => {
    if (isSearchingFlights || searchFailure !== null) {
      return <LoadFailure message={searchFailure ?? longWaitText()} onRetry={searchAgain} />;
    }
    if (flightResults.length === 0 && flights.totalFlights > 0) {
      // There are some, but they did not arrive whole.
      return <LoadFailure message="" onRetry={searchAgain} />;
    }
    if (flightResults.length === 0) {
      return <NoFlightsFoundModal visible onGoToSearch={handleBack} />;
    }
    return shown.length === 0 && isComplete ? (
      renderEmptyState()
    ) : (
      <PageList
        // Another order or filter begins at its first offer.
        key={JSON.stringify([flights.sortBy, flights.activeFilters])}
        data={shown}
        keyExtractor={({id}) => String(id)}
        estimatedItemSize={hp(tripType === 'return' ? 210 : 160)}
        renderItem={({item, index}) => (
          <FlightResultCard
            flight={item}
            tripType={tripType}
            badgeType={getBadgeType(item, index)}
            onPress={handleCardPress}
          />
        )}
        ListFooterComponent={renderFooterLoader()}
        onEndReached={hasFailedMore ? undefined : loadMore}
        onEndReachedThreshold={0.5}
        testID="flight_results"
      />
    );
  };

  return (
    <>
      <Page
        title={[flights.from, flights.to]
          .map(place => place?.cityName || place?.city || place?.code)
          .join(' – ')}
        subtitle={words.datesOf({
          startDate: flights.startDate,
          endDate: tripType === 'return' ? flights.endDate : null,
        })}
        onBack={handleBack}
        action={
          <BarButton
            iconName="pencil-line"
            label={text('flights_edit_search', 'Change your search')}
            onPress={() => navigation.navigate('EditSearch')}
          />
        }
        underBar={flightResults.length > 0 && hasFilters && <FilterRow />}>
        {renderResults()}
      </Page>
      {chosen && (
        <FareSelectionModal
          visible={isChoosing}
          flight={chosen}
          fromMovaroAI={fromMovaroAI}
          onClose={() => setChoosing(false)}
        />
      )}
      {flightResults.length > 0 && (
        <PriceWatch
          key={flightResults[0]?.id}
          isFree={isFocused && !isChoosing}
          onRefresh={searchAgain}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  back: {position: 'absolute', start: BAR_SIDE},
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(8),
    minHeight: hp(72),
  },
  empty: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: hp(8), padding: wp(16)},
});
