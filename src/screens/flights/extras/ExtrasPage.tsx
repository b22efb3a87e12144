import {useNavigation} from '@react-navigation/native';
import {type ReactNode, useEffect, useRef} from 'react';
import type {ScrollView} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {NothingHere} from '@/components/EmptyScreen';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {PillTabs} from '@/components/PillTabs';
import {useText} from '@/hooks/useText';
import type {ExtraServices, ExtrasSelection} from '@/records/flight';

import {AddedBanner} from './AddedBanner';
import {priceOf, type Service} from './extrasChoice';
import {ExtraServiceConfirmModal} from './ExtraServiceConfirmModal';
import type {ExtrasPageState} from './useExtrasPage';
import {useFareFormatter} from './useFareFormatter';

type Props = {
  service: Service;
  title: string;
  /** Says that the choice was added, while the payment opens. */
  added: string;
  page: ExtrasPageState;
  children: ReactNode;
};

/** The frame of both extras: one way of the trip at a time, and the price of all that is chosen. */
export function ExtrasPage({service, title, added, page, children}: Props) {
  const text = useText();
  const {currency} = useFareFormatter();
  const navigation = useNavigation();
  const scroll = useRef<ScrollView>(null);
  const {legs, leg, otherOffer} = page;
  useEffect(() => {
    scroll.current?.scrollTo({y: 0, animated: false});
  }, [leg]);

  if (legs.length === 0 || page.passengers.length === 0) {
    return (
      <Page title={title}>
        <NothingHere
          icon="flight"
          title={text('flights_no_extras', 'Nothing to add here')}
          message={text('flights_no_extras_hint', 'Choose a flight and who travels first.')}
          action={{
            label: text('flights_search_flights', 'Search flights'),
            onPress: () =>
              navigation.navigate('HospitalityNavigator', {screen: 'HospitalitySearchScreen'}),
          }}
        />
      </Page>
    );
  }
  const tabs = {
    departure: text('flights_departure', 'Departure'),
    return: text('flights_return', 'Return'),
  };
  return (
    <>
      <Page
        title={title}
        underBar={
          legs.length > 1 && (
            <PillTabs
              tabs={legs.map(key => ({key, label: tabs[key]}))}
              chosen={leg}
              onChoose={page.showLeg}
            />
          )
        }
        footer={
          <PageFooter
            total={currency(totalOf(page.selection, page.allOffers), {cents: true})}
            note={text('flights_extras_total', 'For all passengers')}
            above={page.isAddedNow && <AddedBanner service={service} label={added} />}>
            <ButtonV2 size="medium" isLoading={page.isBusy} onPress={page.handleContinue}>
              {text('continue', 'Continue')}
            </ButtonV2>
          </PageFooter>
        }>
        <PageScroll ref={scroll}>{children}</PageScroll>
      </Page>
      <ExtraServiceConfirmModal
        {...otherOffer}
        type={service === 'baggage' ? 'meal' : 'baggage'}
        isLoading={page.isBusy}
        onContinueToPayment={page.handleContinueToPayment}
      />
    </>
  );
}

const totalOf = (selection: ExtrasSelection, offers: ExtraServices['baggage']) =>
  Object.values(selection)
    .flatMap(({departure = null, return: back = null}) => [
      priceOf(departure, offers.departure),
      priceOf(back, offers.return),
    ])
    .reduce((sum, amount) => sum + amount, 0);
