import {useIsFocused} from '@react-navigation/native';
import {useEffect, useLayoutEffect, useRef, useState} from 'react';
import {Keyboard, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {useText} from '@/hooks/useText';
import {FormFields} from '@/screens/flights/form/FormFields';
import {useFieldPlaces} from '@/screens/flights/form/useFieldPlaces';
import {useFlightForm} from '@/screens/flights/form/useFlightForm';
import {NoFlightChosen} from '@/screens/flights/pieces/NoFlightChosen';
import {selectUserData} from '@/store/auth/authSlice';
import {
  selectFlightsState,
  setContactDetails,
  setContactFormData,
  setContactPhoneData,
} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectProfile} from '@/store/profile/profileSlice';

import {contactFields, contactOfAccount, toContact} from './contactFields';
import {ExtraServicesModal} from './ExtraServicesModal';
import {usePriceCheck} from './usePriceCheck';

const EVENTS = {prefix: 'flights_contact', screen: 'Contact Details'} as const;

/** Whom the airline writes to. Then the extras, if the flight has any, and the payment. */
export default function ContactDetailsScreen() {
  const title = useText()('flights_contact_details', 'Contact details');
  const hasFare = useAppSelector(state => selectFlightsState(state).selectedCabinToken !== null);
  return hasFare ? <ContactForm title={title} /> : <NoFlightChosen title={title} />;
}

function ContactForm({title}: {title: string}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const flights = useAppSelector(selectFlightsState);
  const customer = useAppSelector(selectUserData);
  const profile = useAppSelector(selectProfile);
  const place = useAppSelector(state => state.app.deliveryDetails);
  const {navigateToPayment, isBusy} = usePriceCheck();
  const {scroll, placeCard, place: placeField, showField} = useFieldPlaces();
  const [isOfferingExtras, setOfferingExtras] = useState(false);

  const fields = contactFields(flights.passengerFormFields, {
    phone: text('flights_contact_number', 'Contact Number'),
    phoneHint: text('flights_enter_phone_number', 'Enter phone number'),
    address: text('ADDRESS', 'Address'),
    addressHint: text('onboarding_enter_address_manually', 'Enter your address'),
  });
  const form = useFlightForm(fields, () => {
    const {contactFormData: values, contactPhoneData} = flights;
    const known = contactOfAccount(fields, {customer, profile}, place);
    return values ? {values, phone: contactPhoneData ?? known.phone} : known;
  });
  const {values, phone} = form;
  const isFocused = useIsFocused();
  // What is typed outlasts a step back to the passengers.
  useEffect(() => {
    if (!isFocused) {
      dispatch(setContactFormData(values));
      dispatch(setContactPhoneData(phone));
    }
  }, [dispatch, isFocused, values, phone]);
  const contact = toContact(fields, values, phone);
  const latest = useRef(contact);
  useLayoutEffect(() => {
    latest.current = contact;
  });
  /** Whoever corrects their address during the check stays, and has it checked with the new one. */
  const goOn = () =>
    void navigateToPayment(
      contact,
      async () => JSON.stringify(latest.current) === JSON.stringify(contact),
    );

  const handleContinue = () => {
    Keyboard.dismiss();
    const {firstInvalidKey} = form.validateAllFields();
    if (firstInvalidKey) {
      showField(firstInvalidKey);
      return;
    }
    dispatch(setContactDetails(contact));
    dispatch(setContactFormData(values));
    dispatch(setContactPhoneData(phone));
    const {is_baggage_available, is_meal_available} = flights.extraServices ?? {};
    if (is_baggage_available || is_meal_available) {
      setOfferingExtras(true);
    } else {
      goOn();
    }
  };

  return (
    <Page
      title={title}
      footer={
        <PageFooter>
          <ButtonV2 isLoading={isBusy} onPress={handleContinue}>
            {text('continue', 'Continue')}
          </ButtonV2>
        </PageFooter>
      }>
      <PageScroll ref={scroll}>
        <View onLayout={placeCard}>
          <Card
            title={text('flights_contact_who', 'Who books?')}
            subtitle={text('flights_contact_hint', 'The ticket and changes of the flight go here')}>
            <FormFields fields={fields} form={form} events={EVENTS} onPlace={placeField} />
          </Card>
        </View>
      </PageScroll>
      <ExtraServicesModal
        isOpen={isOfferingExtras}
        isBusy={isBusy}
        onContinue={goOn}
        onClose={() => setOfferingExtras(false)}
      />
    </Page>
  );
}
